import { settings } from '~/platform/settings';
import type { CompanionComponent } from '~/services/companion-tab/endpoints';

const served = (file: string) => `${settings.cmsHost}/assets/10000/${file}`;

const article = (slug: string, title: string, picture: string, tags: string[]) => ({
  id: slug,
  title,
  imageUrl: served(picture),
  articleUrl: `${settings.websiteHost}/learn/app/${slug}`,
  tags,
});

/** Titles of three lines, of two and of one, each before the real one. */
const episodes = [
  {
    id: 'fibre-gap',
    sample: 'A title that is long enough to fill three lines of its card, however wide the letters are',
    title: 'Why most of us miss out on fibre',
    duration: 500,
    expert: {
      name: 'Samuel Okoro',
      callout: 'Samuel Okoro, PhD',
      thumbnailUrl: served('podcast-expert-okoro.webp'),
    },
  },
  {
    id: 'steady-mornings',
    sample: 'A title that goes on to a second line',
    title: 'Steady mornings: what to eat first',
    duration: 300,
    expert: {
      name: 'Astrid Lindqvist',
      callout: 'Astrid Lindqvist, MD',
      thumbnailUrl: served('podcast-expert-lindqvist.webp'),
    },
  },
  {
    id: 'moving-after-meals',
    sample: 'One short line',
    title: 'Ten minutes on your feet',
    duration: 430,
    expert: { name: 'Camille Moreau', callout: 'Camille Moreau, PhD' },
  },
];

/** What testers see in place of what the service sends: the same on every day. */
export const mockedComponents: readonly CompanionComponent[] = [
  {
    name: 'ACADEMY_ARTICLES',
    payload: {
      articles: [
        article('thirty-plants-a-week', 'Thirty plants a week', '1727255064-improve-gut-health.png', [
          'Nutrition',
          'Gut microbiome',
        ]),
        article('a-walk-after-lunch', 'A walk after lunch', '1727255065-scores-more-precise.png', [
          'Fitness',
          'Research updates',
        ]),
        article('fibre-that-you-notice', 'More fibre, but gently', '1727255065-recipe-and-scores.png', [
          'Nutrition',
          'Gut microbiome',
        ]),
      ],
    },
  },
  {
    name: 'KIV_PODCASTS',
    payload: {
      podcasts: episodes.flatMap(({ id, sample, title, ...episode }) => {
        const addresses = {
          streamingUrl: served(`films/podcast-${id}.mp4`),
          youtubeUrl: `${settings.websiteHost}/podcasts/${id}`,
        };
        return [
          { ...episode, ...addresses, id: `${id}-`, title: sample },
          { ...episode, ...addresses, id, title },
        ];
      }),
    },
  },
];
