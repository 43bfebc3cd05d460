import { photoUrls } from '~/domain/meal/meal-pictures';
import type { AdviceFoodSource } from '~/services/insights/types';
import { useGetFoodsBulkQuery } from '~/services/monolith/foods';
import { SearchFoodListItem } from '~/shared/favourites/SearchFoodListItem';
import { Loaded } from '~/shared/lists/Loaded';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { SupportedAdviceType } from './advice-rules';

/** Measures of what to eat less of. Only these list the foods behind them. */
export type SourcedAdviceType = Extract<SupportedAdviceType, 'UPF' | 'LOWER_QUALITY_FAT'>;

export const hasFoodSources = (type: SupportedAdviceType): type is SourcedAdviceType =>
  type === 'UPF' || type === 'LOWER_QUALITY_FAT';

/** Lists foods with their share of the member's energy intake. Tapping a food opens its details. */
export function FoodSources({ sources }: { sources: readonly AdviceFoodSource[] }) {
  const navigation = useAppNavigation();
  const country = useStudyCountry();
  const query = useGetFoodsBulkQuery({
    body: { food_ids: sources.map((source) => source.food_id), country },
    withScores: true,
  });
  const draw = (foods?: typeof query.currentData) =>
    sources.map(({ food_id: foodId, impact_contribution: percent }) => {
      const food = foods?.[foodId];
      return (
        <SearchFoodListItem
          key={foodId}
          name={food?.name ?? ''}
          imageUrl={food && photoUrls(food)}
          score={food?.score}
          scoreStatus={food ? 'present' : 'pre-loading'}
          subName={t('improve.food-sources-detail.intake-detail', {
            value: percent <= 0.1 ? '<0.1' : percent.toFixed(1),
          })}
          onPress={() => navigation.navigate('SearchStack', { screen: 'FoodDetails', params: { foodId } })}
        />
      );
    });
  return (
    <Loaded query={query} isPart placeholder={draw()}>
      {draw}
    </Loaded>
  );
}
