interface Expert {
  id: string;
  name: string;
  title: string;
  /** A file of the content system. Without one, the app takes a picture of its own. */
  picture?: string;
}

const experts = {
  okoro: {
    id: 'expert-okoro',
    name: 'Samuel Okoro',
    title: 'PhD',
    picture: 'podcast-expert-okoro.webp',
  },
  lindqvist: {
    id: 'expert-lindqvist',
    name: 'Astrid Lindqvist',
    title: 'MD',
    picture: 'podcast-expert-lindqvist.webp',
  },
  moreau: { id: 'expert-moreau', name: 'Camille Moreau', title: 'PhD' },
} satisfies Record<string, Expert>;

interface Podcast {
  id: string;
  title: string;
  /** Seconds of the whole episode; its film is a taste of it. */
  duration: number;
  expert: Expert;
  topics: string[];
  tags: string[];
  /** What is said, as the page of the whole episode shows it. */
  sentences: string[];
}

/** Talks with experts, newest first. */
export const podcasts: readonly Podcast[] = [
  {
    id: 'fibre-gap',
    title: 'Why most of us miss out on fibre',
    duration: 500,
    expert: experts.okoro,
    topics: ['cooking_tips'],
    tags: ['Nutrition'],
    sentences: [
      'Fibre is the part of a plant that we can’t digest, but our gut bacteria can.',
      'Most people eat about half of what would do them good.',
      'One more handful of beans or berries a day already closes much of the gap.',
    ],
  },
  {
    id: 'steady-mornings',
    title: 'Steady mornings: what to eat first',
    duration: 300,
    expert: experts.lindqvist,
    topics: ['blood_sugar', 'protein'],
    tags: ['Blood sugar'],
    sentences: [
      'After a night without food, the first meal sets the tone for the day.',
      'Add something with protein or fat, and the rise in blood sugar is gentler.',
      'Try yoghurt with nuts for a week, and notice when you get hungry.',
    ],
  },
  {
    id: 'moving-after-meals',
    title: 'Ten minutes on your feet',
    duration: 430,
    expert: experts.moreau,
    topics: ['exercise', 'blood_sugar'],
    tags: ['Fitness'],
    sentences: [
      'Muscles that work take up sugar without being asked.',
      'That is why a stroll after lunch does more than the same stroll before it.',
      'Make it small enough that you never have to decide.',
    ],
  },
];
