import type { CompanionPodcast } from '~/services/companion-tab/payload';

import { podcasts } from '../../tables/podcasts.ts';
import type { CardContent, CardContext } from './index.ts';

export function podcastsCard(c: CardContext): CardContent {
  const addressOf = (path: string) => new URL(path, c.req.url).href;
  return {
    payload: {
      podcasts: podcasts.map(({ id, title, duration, topics, tags, expert }): CompanionPodcast => ({
        id,
        title,
        duration,
        topics,
        tags,
        streamingUrl: addressOf(`/cms/assets/10000/films/podcast-${id}.mp4`),
        youtubeUrl: addressOf(`/website/podcasts/${id}`),
        expert: {
          id: expert.id,
          name: expert.name,
          title: expert.title,
          callout: `${expert.name}, ${expert.title}`,
          thumbnailUrl: expert.picture && addressOf(`/cms/assets/10000/${expert.picture}`),
        },
      })),
    },
  };
}
