import {
  DietFilter,
  FoodListFilter,
  isDietFilter,
  isFilterDisplayableForCategory,
  isMealTypeFilter,
  isNutritionFilter,
  isTotalTimeFilter,
  MealTypeFilter,
  NutritionFilter,
  type SearchCategory,
  TotalTimeFilter,
} from '~/domain/meal/edibles-filters';
import type { EdiblesSearchFilters } from '~/store/slices/edibles-search';
import '~/translations/en/eatables-search';
import { t } from '~/translations/i18n';

export type EdiblesFilter = NutritionFilter | MealTypeFilter | DietFilter | TotalTimeFilter | FoodListFilter;
export type FilterKind = Exclude<keyof EdiblesSearchFilters, 'category'>;

interface FilterGroup {
  kind: FilterKind;
  title: () => string;
  values: EdiblesFilter[];
}

/** In the order of the filters screen. */
export const filterGroups: readonly FilterGroup[] = [
  { kind: 'diet', title: () => t('eatables-search.diet-filter.title'), values: Object.values(DietFilter) },
  {
    kind: 'nutrition',
    title: () => t('eatables-search.nutrition-filter.title'),
    values: Object.values(NutritionFilter),
  },
  {
    kind: 'mealTypes',
    title: () => t('eatables-search.meal-type-filter.title'),
    values: Object.values(MealTypeFilter),
  },
  {
    kind: 'totalTime',
    title: () => t('eatables-search.total-time-filter.title'),
    values: Object.values(TotalTimeFilter),
  },
  {
    kind: 'foodLists',
    title: () => t('eatables-search.food-list-filter.title'),
    values: Object.values(FoodListFilter),
  },
];

export function titleOfFilter(filter: EdiblesFilter): string {
  if (isNutritionFilter(filter)) return t(`eatables-search.nutrition-filter.${filter}`);
  if (isMealTypeFilter(filter)) return t(`eatables-search.meal-type-filter.${filter}`);
  if (isDietFilter(filter)) return t(`eatables-search.diet-filter.${filter}`);
  if (isTotalTimeFilter(filter)) return t(`eatables-search.total-time-filter.${filter}`);
  return t(`eatables-search.food-list-filter.${filter}`);
}

function kindOf(filter: EdiblesFilter): FilterKind {
  if (isNutritionFilter(filter)) return 'nutrition';
  if (isMealTypeFilter(filter)) return 'mealTypes';
  if (isDietFilter(filter)) return 'diet';
  return isTotalTimeFilter(filter) ? 'totalTime' : 'foodLists';
}

/** Whether only one filter of this kind can be chosen at a time. */
export const isSingleChoice = (kind: FilterKind) => kind === 'diet' || kind === 'totalTime';

export function chosenOfKind(filters: EdiblesSearchFilters, kind: FilterKind): EdiblesFilter[] {
  const chosen = filters[kind];
  if (chosen === undefined) return [];
  return typeof chosen === 'string' ? [chosen] : chosen;
}

/** Returns a change that replaces the filters of one kind with `chosen`. */
export const choose = (kind: FilterKind, chosen: EdiblesFilter[]): Partial<EdiblesSearchFilters> => ({
  [kind]: isSingleChoice(kind) ? chosen[0] : chosen,
});

export function withFilter(filters: EdiblesSearchFilters, filter: EdiblesFilter) {
  const kind = kindOf(filter);
  return choose(kind, isSingleChoice(kind) ? [filter] : [...chosenOfKind(filters, kind), filter]);
}

export function withoutFilter(filters: EdiblesSearchFilters, filter: EdiblesFilter) {
  const kind = kindOf(filter);
  return choose(
    kind,
    chosenOfKind(filters, kind).filter((other) => other !== filter),
  );
}

const kindsOfQuickRow = ['nutrition', 'mealTypes', 'diet', 'totalTime', 'foodLists'] as const;

/** Returns the chosen filters that apply to the category. */
export const chosenFilters = (filters: EdiblesSearchFilters, category: SearchCategory): EdiblesFilter[] =>
  kindsOfQuickRow
    .flatMap((kind) => chosenOfKind(filters, kind))
    .filter((filter) => isFilterDisplayableForCategory(filter, category));
