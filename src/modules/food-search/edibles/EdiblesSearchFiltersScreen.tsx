import type { DSChipGroupHandle } from 'design-system/blocks/controls/DSChipGroup';
import { useEffect, useEffectEvent, useRef } from 'react';

import { isFilterDisplayableForCategory } from '~/domain/meal/edibles-filters';
import { FilterChipGroup } from '~/shared/filters/FilterChipGroup';
import { FiltersScreenFrame } from '~/shared/filters/FiltersScreenFrame';
import { selectResultsShippedAtDateUTRS } from '~/store/slices/auth-selectors';
import {
  initialFilters,
  selectEdiblesSearchFilters,
  selectSearchFiltersCountForCategory,
  updateSearchFilters,
} from '~/store/slices/edibles-search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/eatables-search';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import {
  choose,
  chosenOfKind,
  filterGroups,
  isSingleChoice,
  titleOfFilter,
  type EdiblesFilter,
  type FilterKind,
} from './filters';
import { useEdiblesSearchTracking } from './use-edibles-search-tracking';

/** Shows all filters of a category. Each change applies at once to the search on the screen below. */
export function EdiblesSearchFiltersScreen() {
  const { selectedCategory } = useAppRoute<'EdiblesSearchFilters'>().params;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const count = useAppSelector((state) => selectSearchFiltersCountForCategory(state, selectedCategory));
  const hasResults = useAppSelector(selectResultsShippedAtDateUTRS) !== undefined;
  const close = () => navigation.goBack();
  const clearAll = () => {
    const { category: _, ...none } = initialFilters;
    dispatch(updateSearchFilters(none));
  };

  const groups = filterGroups.map((group) => ({
    ...group,
    values: group.values.filter(
      (value) =>
        isFilterDisplayableForCategory(value, selectedCategory) && (value !== 'GUT_BOOSTERS' || hasResults),
    ),
  }));
  const title =
    count > 0
      ? t('eatables-search.filter-screen-title-with-count', { count })
      : t('eatables-search.filter-screen-title');

  return (
    <FiltersScreenFrame
      title={title}
      onClose={close}
      clear={count > 0 ? { text: t('eatables-search.clear-filter'), onPress: clearAll } : undefined}
      confirm={{ text: t('eatables-search.confirm-filter'), onPress: close }}
    >
      {groups
        .filter(({ values }) => values.length > 0)
        .map(({ kind, title: titleOfGroup, values }) => (
          <GroupOfKind key={kind} kind={kind} title={titleOfGroup()} values={values} />
        ))}
    </FiltersScreenFrame>
  );
}

interface GroupProps {
  kind: FilterKind;
  title: string;
  values: EdiblesFilter[];
}

function GroupOfKind({ kind, title, values }: GroupProps) {
  const dispatch = useAppDispatch();
  const { trackSearchFiltersUpdated } = useEdiblesSearchTracking();
  const chosen = chosenOfKind(useAppSelector(selectEdiblesSearchFilters), kind);
  const chips = useRef<DSChipGroupHandle<EdiblesFilter>>(null);

  // Compares by value, because `chosen` can be a new array with the same filters.
  const chosenValues = chosen.join();
  const showChosen = useEffectEvent(() => chips.current?.setSelection(chosen));
  useEffect(() => showChosen(), [chosenValues]);

  const change = (selection: EdiblesFilter[]) => {
    const filters = choose(kind, selection);
    dispatch(updateSearchFilters(filters));
    trackSearchFiltersUpdated('filter_overlay', filters);
  };
  return (
    <FilterChipGroup
      innerRef={chips}
      title={title}
      chipData={values}
      initialSelection={chosen}
      multipleSelection={!isSingleChoice(kind)}
      chipTitle={titleOfFilter}
      onChipSelectionChange={change}
    />
  );
}
