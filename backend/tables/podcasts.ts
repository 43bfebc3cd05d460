import { sampleEpisodes, type SampleEpisode } from '~/domain/podcasts/sample-episodes';

interface Podcast extends SampleEpisode {
  topics: string[];
  tags: string[];
  /**
   * Captions of the film. They are part of the picture, so use only words that are spelt alike in Britain and
   * the US.
   */
  sentences: string[];
}

/** Talks with experts, newest first. */
export const podcasts: readonly Podcast[] = [
  {
    ...sampleEpisodes.fibre,
    topics: ['cooking_tips'],
    tags: ['Nutrition'],
    sentences: [
      'It’s the part of a plant that we can’t digest, but our gut bacteria can.',
      'Most people eat only about half as much of it as they should.',
      'One more handful of beans or berries a day already closes much of the gap.',
    ],
  },
  {
    ...sampleEpisodes.mornings,
    topics: ['blood_sugar', 'protein'],
    tags: ['Blood sugar'],
    sentences: [
      'After a night without food, the first meal sets the tone for the day.',
      'Add something with protein or fat, and the rise in blood sugar is gentler.',
      'Try eggs or nuts for a week, and notice when you get hungry.',
    ],
  },
  {
    ...sampleEpisodes.walks,
    topics: ['exercise', 'blood_sugar'],
    tags: ['Fitness'],
    sentences: [
      'Muscles that work take up sugar without being asked.',
      'That is why a stroll after lunch does more than the same stroll before it.',
      'Keep the walk so short that you never skip it.',
    ],
  },
];
