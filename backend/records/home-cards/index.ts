import type { Context } from 'hono';

import type { CompanionComponent } from '~/services/companion-tab/endpoints';
import type { CompanionPayload } from '~/services/companion-tab/payload';

import type { MembersOnly } from '../../request.ts';
import { articlesCard } from './articles.ts';
import { experimentsCard } from './experiments.ts';
import { podcastsCard } from './podcasts.ts';
import { invitationCard, startedCard } from './programs.ts';
import { personalisedRecipesCard, recipesCard, recipeVideosCard } from './recipes.ts';

export type CardContext = Context<MembersOnly>;

export interface CardContent {
  /** Which form the card takes, where it has several. */
  variant?: string;
  payload?: CompanionPayload;
}

/** What a card of the home tab brings along. Those that aren't here have nothing but their name. */
const contents: Readonly<Record<string, (c: CardContext, variant?: string) => CardContent>> = {
  ACADEMY_ARTICLES: articlesCard,
  BLOOD_SUGAR_EXPERIMENTS: experimentsCard,
  BREAKFAST_RECIPES: recipesCard('breakfast'),
  GUT_HEALTH_PROGRAM_NOT_STARTED_V2: invitationCard('others'),
  GUT_HEALTH_PROGRAM_STARTED: startedCard('others'),
  HIGH_FIBER_RECIPES: recipesCard('fibre'),
  HIGH_GUT_BOOSTER_RECIPES: recipesCard('gutBoosters'),
  HIGH_PROTEIN_RECIPES: recipesCard('protein'),
  KIV_FOUNDATIONS_PROGRAM_NOT_STARTED: invitationCard('foundations'),
  KIV_FOUNDATIONS_PROGRAM_STARTED: startedCard('foundations'),
  KIV_PODCASTS: podcastsCard,
  PERSONALISED_RECIPES: personalisedRecipesCard,
  RECIPE_VIDEOS: recipeVideosCard,
};

/** Takes a card's name, followed by a colon and its variant where one is wanted. */
export function homeCard(c: CardContext, wanted: string): CompanionComponent {
  const [name = '', variant] = wanted.split(':');
  return { name, ...contents[name]?.(c, variant) };
}

/** A title over nothing: no recipe on the rail is one for this member. */
export const isEmptyRail = ({ payload }: CardContent): boolean => payload?.recipes?.length === 0;
