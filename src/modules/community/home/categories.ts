import type { CommunityGroup } from '~/services/social-gateway/types';

/** The ids of the clubs in each category, in the order in which members see them. */
const clubIdsByCategory = {
  internal: ['internal_kiv_testing', 'internal_gut_health_program'],
  private: ['study_2024_efficacy_group1', 'study_2024_efficacy_group2'],
  goals: [
    'gut_health',
    'increase_energy',
    'healthy_weight',
    'menopause',
    'reduce_hunger',
    'improve_mood',
    'sleep_quality',
  ],
  interests: [
    'quick_and_easy',
    'snacking',
    'plant_count',
    'fermented_foods',
    'baking',
    'vegan_and_vegetarian',
  ],
  support: [
    'kiv_way_of_life',
    'blood_sugar',
    'blood_fat',
    'gut_microbiome',
    'family',
    'diet_and_nutrition',
    'exercise',
    'support_and_feedback',
  ],
} as const;

type Category = keyof typeof clubIdsByCategory;
const categories = Object.keys(clubIdsByCategory) as Category[];

/** Clubs with the value `false` are hidden. The keys are the ids of the clubs. */
type ClubToggles = Readonly<Record<string, boolean>>;

export function categoriseCommunityGroups(groups: readonly CommunityGroup[], toggles: ClubToggles) {
  const shown = new Map(groups.filter(({ id }) => toggles[id] !== false).map((group) => [group.id, group]));
  return categories.map((category) => ({
    category,
    groups: clubIdsByCategory[category].flatMap((id) => shown.get(id) ?? []),
  }));
}
