import { useMemo, useSyncExternalStore } from 'react';

import { kameleeonClient } from '~/platform/feature-flags';
import type { RailDefinition } from '~/services/recipe-service/endpoints';
import { selectUsername } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/**
 * Returns the rails that are set for this member by a feature flag. Returns an empty array until the flags
 * have loaded. For an empty array, the service chooses the rails.
 */
export function useCustomRecipeRail(): RailDefinition[] {
  const username = useAppSelector(selectUsername);
  const isReady = useSyncExternalStore(kameleeonClient.onInitialized, kameleeonClient.isInitialized);
  return useMemo(() => {
    if (!isReady || !username) return [];
    const rails = kameleeonClient.getVariableValue(username, 'custom_recipe_rails_flag');
    return Array.isArray(rails) ? rails.map(convertToCustomRailDefinition) : [];
  }, [isReady, username]);
}

/** Copies only the fields that the service knows. */
const convertToCustomRailDefinition = ({
  rail_name,
  recipe_tags,
  meal_tags,
  plant_powered,
  recipe_total_time_maximum,
  recipe_creator,
  diet_category,
  origin,
}: RailDefinition): RailDefinition => ({
  rail_name,
  recipe_tags,
  meal_tags,
  plant_powered,
  recipe_total_time_maximum,
  recipe_creator,
  diet_category,
  origin,
});
