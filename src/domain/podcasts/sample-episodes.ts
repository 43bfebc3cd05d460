interface Episode {
  id: string;
  title: string;
  /** In seconds. */
  duration: number;
  expert: {
    id: string;
    name: string;
    title: string;
    /** Name of a file in the content system. If missing, the app shows a default picture. */
    picture?: string;
  };
}

/** Sample episodes. The local backend sends them to members, and the app shows them to its testers. */
export const sampleEpisodes = {
  fibre: {
    id: 'fibre-gap',
    title: 'Why most of us miss out on fibre',
    duration: 18,
    expert: {
      id: 'expert-okoro',
      name: 'Samuel Okoro',
      title: 'Your host',
      picture: 'podcast-expert-okoro.webp',
    },
  },
  mornings: {
    id: 'steady-mornings',
    title: 'Steady mornings: what to eat first',
    duration: 18,
    expert: {
      id: 'expert-lindqvist',
      name: 'Astrid Lindqvist',
      title: 'Your host',
      picture: 'podcast-expert-lindqvist.webp',
    },
  },
  walks: {
    id: 'moving-after-meals',
    title: 'Ten minutes on your feet',
    duration: 16,
    expert: { id: 'expert-moreau', name: 'Camille Moreau', title: 'Your host' },
  },
} satisfies Record<string, Episode>;

export type SampleEpisode = Episode;
