import type { Context } from 'hono';

import type { CompanionComponent } from '~/services/companion-tab/endpoints';

import type { MembersOnly } from '../../request.ts';
import { articlesCard } from './articles.ts';
import { experimentsCard } from './experiments.ts';
import { podcastsCard } from './podcasts.ts';
import { invitationCard, startedCard } from './programs.ts';
import { personalisedRecipesCard, recipesCard, recipeVideosCard } from './recipes.ts';

export type CardContext = Context<MembersOnly>;

/** `variant` is only set for `PERSONALISED_RECIPES`: the theme of its recipes, such as "FIBRE". */
export type CardContent = Pick<CompanionComponent, 'variant' | 'payload'>;

/**
 * Functions that return the content of the home tab's cards, by the card's name. Cards that aren't listed
 * have no content.
 */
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

/**
 * Returns a card of the home tab. `wanted` is its name, optionally with a variant:
 * "PERSONALISED_RECIPES:UPF".
 */
export function homeCard(c: CardContext, wanted: string): CompanionComponent {
  const [name = '', variant] = wanted.split(':');
  return { name, ...contents[name]?.(c, variant) };
}

/** Whether the card is a list of recipes, but has none for this member. Only its title would be shown. */
export const isEmptyRail = ({ payload }: CardContent): boolean => payload?.recipes?.length === 0;
