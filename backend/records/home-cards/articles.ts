import type { CompanionArticle } from '~/services/companion-tab/payload';

import { articles } from '../../tables/articles.ts';
import { pictureAddress } from '../picture.ts';
import type { CardContent, CardContext } from './index.ts';

export const articlesCard = (c: CardContext): CardContent => ({
  payload: {
    articles: articles.map(({ slug, title, abstract, picture, tags }): CompanionArticle => ({
      id: slug,
      slug,
      title,
      abstract,
      tags,
      imageUrl: pictureAddress(c, `food/${picture}.webp`),
      articleUrl: new URL(`/website/learn/app/${slug}`, c.req.url).href,
    })),
  },
});
