import { sampleEpisodes, type SampleEpisode } from '~/domain/podcasts/sample-episodes';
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

/**
 * Sample titles that fill three lines, two lines and one line of a card. Each episode appears twice: with the
 * sample title, then with its own.
 */
const episodesByTitle: [title: string, episode: SampleEpisode][] = [
  [
    'A title that is long enough to fill three lines of its card, however wide the letters are',
    sampleEpisodes.fibre,
  ],
  ['A title that goes on to a second line', sampleEpisodes.mornings],
  ['One short line', sampleEpisodes.walks],
];

/**
 * Sample components of the home tab, which testers see instead of the real ones. They are the same every day.
 */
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
        article('fibre-that-you-notice', 'More fibre, bit by bit', '1727255065-recipe-and-scores.png', [
          'Nutrition',
          'Gut microbiome',
        ]),
      ],
    },
  },
  {
    name: 'KIV_PODCASTS',
    payload: {
      podcasts: episodesByTitle.flatMap(([sample, { id, title, duration, expert }]) => {
        const episode = {
          duration,
          streamingUrl: served(`films/podcast-${id}.mp4`),
          youtubeUrl: `${settings.websiteHost}/podcasts/${id}`,
          expert: {
            name: expert.name,
            callout: `${expert.name}, ${expert.title}`,
            thumbnailUrl: expert.picture && served(expert.picture),
          },
        };
        return [
          { ...episode, id: `${id}-`, title: sample },
          { ...episode, id, title },
        ];
      }),
    },
  },
];
