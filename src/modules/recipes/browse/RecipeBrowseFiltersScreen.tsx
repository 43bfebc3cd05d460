import suggestFilter from 'assets/images/food-search/suggest-filter.png';
import { DSCard } from 'design-system';
import { Fragment, use, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import {
  mealCategories,
  nutritionTags,
  totalRecipeTimeMaximumsLabels,
} from '~/services/recipe-service/filter-vocabulary';
import { allFoodPreferences } from '~/services/recipe-service/food-preferences';
import { typeformURL } from '~/shared/browser/form-urls';
import { FilterChipGroup } from '~/shared/filters/FilterChipGroup';
import { FiltersScreenFrame } from '~/shared/filters/FiltersScreenFrame';
import { recipeFilterAnalytics } from '~/shared/recipes/recipe-filter-analytics';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import { useProfile } from '~/store/slices/auth-selectors';
import { selectRecipeFilter, setRecipeFilter, type RecipeFilter } from '~/store/slices/browse';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/recipe-browse';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { tagsOfFilter, titleOfTag, titleOfTime } from './filter-tags';

const SUGGESTION_FORM_ID = 'Zfxun2sl';

/** Shows all recipe filters. Changes only apply once the member taps "See results". */
export function RecipeBrowseFiltersScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { source } = use(SearchStackContext);
  const profile = useProfile();
  const [filter, setFilter] = useState(useAppSelector(selectRecipeFilter));
  // Remounts the groups after "Clear all", because they keep their own selection.
  const [timesCleared, setTimesCleared] = useState(0);
  const change = (part: RecipeFilter) => setFilter((held) => ({ ...held, ...part }));
  const count = tagsOfFilter(filter).length;

  const clear = () => {
    change({
      foodPreference: undefined,
      maximumTime: undefined,
      mealCategories: undefined,
      nutritionTags: undefined,
    });
    setTimesCleared(timesCleared + 1);
  };
  const confirm = () => {
    dispatch(setRecipeFilter(filter));
    navigation.goBack();
    analyticsService.track({
      type: 'recipe_search_filter_updated',
      source,
      ...recipeFilterAnalytics(filter),
      component: 'filter_overlay',
    });
  };
  return (
    <FiltersScreenFrame
      title={
        count > 0
          ? t('recipe-browse.filter-screen-title-with-count', { count })
          : t('recipe-browse.filter-screen-title')
      }
      onClose={() => navigation.goBack()}
      clear={count > 0 ? { text: t('recipe-browse.clear-filter'), onPress: clear } : undefined}
      confirm={{ text: t('recipe-browse.confirm-filter'), onPress: confirm }}
    >
      <Fragment key={timesCleared}>
        <FilterChipGroup
          title={t('recipe-browse.nutrition-tag.title')}
          chipData={nutritionTags}
          initialSelection={filter.nutritionTags}
          chipTitle={titleOfTag}
          multipleSelection
          onChipSelectionChange={(tags) => change({ nutritionTags: tags })}
        />
        <FilterChipGroup
          title={t('recipe-browse.meal-category.title')}
          chipData={mealCategories}
          initialSelection={filter.mealCategories}
          chipTitle={titleOfTag}
          multipleSelection
          onChipSelectionChange={(categories) => change({ mealCategories: categories })}
        />
        <FilterChipGroup
          title={t('recipe-browse.food-preference.title')}
          chipData={allFoodPreferences}
          initialSelection={filter.foodPreference ? [filter.foodPreference] : []}
          chipTitle={titleOfTag}
          onChipSelectionChange={([foodPreference]) => change({ foodPreference })}
        />
        <FilterChipGroup
          title={t('recipe-browse.total-recipe-time-maximum.title')}
          chipData={totalRecipeTimeMaximumsLabels}
          initialSelection={filter.maximumTime ? [String(filter.maximumTime)] : []}
          chipTitle={(minutes) => titleOfTime(Number(minutes))}
          onChipSelectionChange={([minutes]) =>
            change({ maximumTime: minutes ? Number(minutes) : undefined })
          }
        />
        <DSCard
          imageSource={suggestFilter}
          title={t('recipe-browse.suggest-filter.title')}
          body={t('recipe-browse.suggest-filter.body')}
          rightIcon={{ name: 'ArrowRightSmallCentreAligned', size: 's' }}
          onPress={() =>
            navigation.push('FeedbackForm', { typeformUrl: typeformURL(SUGGESTION_FORM_ID, profile) })
          }
        />
      </Fragment>
    </FiltersScreenFrame>
  );
}
