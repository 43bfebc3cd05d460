import { Hono } from 'hono';

import { flags, type Flag } from '../data/flags.ts';
import type { Everyone } from '../request.ts';

/** Which variation of each feature the app shows. */
export const flagsService = new Hono<Everyone>();

const FLAGS: Flag[] = [
  { id: 'community_clubs_study_2024_efficacy_group1', variation: 'disabled' },
  { id: 'community_clubs_study_2024_efficacy_group2', variation: 'disabled' },
  { id: 'community_show_internal_clubs', variation: 'control' },
  { id: 'companion_test_enabler', variation: 'non-tester' },
  { id: 'dnl_enable_onboarding_recipe_selection', variation: 'off' },
  { id: 'dnl_enable_plan_scheduling', variation: 'off' },
  { id: 'enable_dev_menu_access', variation: 'on' },
  { id: 'enable_forced_native_updates', variation: 'on' },
  { id: 'enable_shakebugs', variation: 'disabled' },
  { id: 'freemium_email_signup', variation: 'enabled' },
  { id: 'freemium_homepage_v2', variation: 'experiment' },
  { id: 'freemium_onboarding_demographics_pages', variation: 'disabled' },
  { id: 'freemium_onboarding_experiment_multiple_default_meals_may_2025', variation: 'control' },
  { id: 'insights_eating_window', variation: 'on' },
  { id: 'platform_api_route_freemium', variation: 'off' },
  { id: 'scoring_diet_score', variation: 'control' },
];

flagsService.get('/', (c) => {
  const all = [...FLAGS, ...flags(c.var.database).all()];
  return c.json(
    Object.fromEntries(all.map(({ id, variation, variables = {} }) => [id, { variation, variables }])),
  );
});
