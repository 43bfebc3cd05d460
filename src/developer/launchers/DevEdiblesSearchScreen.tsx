import { DietFilter, NutritionFilter, SearchCategory } from '~/domain/meal/edibles-filters';
import type { EdiblesSearchRequest } from '~/store/slices/edibles-search';
import { useAppNavigation } from '~/utils/navigation';

import { PresetsScreen } from './PresetsScreen';

const none = { nutrition: [], mealTypes: [], foodLists: [] };

const bananas = (category: SearchCategory): EdiblesSearchRequest => ({
  searchTerm: 'banana',
  filters: {
    ...none,
    category,
    nutrition: [NutritionFilter.HighFibre, NutritionFilter.GutBoosters],
    diet: DietFilter.Vegetarian,
  },
});

const presets: { text: string; value: EdiblesSearchRequest }[] = [
  { text: 'No search params', value: { filters: { ...none, category: SearchCategory.All } } },
  {
    text: 'Programs integration example',
    value: {
      filters: { ...none, category: SearchCategory.Food, nutrition: [NutritionFilter.GutBoosters] },
    },
  },
  { text: 'Edibles Search with request (Food)', value: bananas(SearchCategory.Food) },
  { text: 'Edibles Search with request (recipe)', value: bananas(SearchCategory.Recipe) },
];

export function DevEdiblesSearchScreen() {
  const navigation = useAppNavigation();
  const search = (searchRequest: EdiblesSearchRequest) =>
    navigation.push('EdiblesSearch', { searchRequest, analytics: { source: 'dev_menu' } });
  return <PresetsScreen presets={presets} onPress={search} />;
}
