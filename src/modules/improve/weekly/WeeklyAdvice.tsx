import { useFocusEffect } from '@react-navigation/native';
import { DSBorderRadius, DSGrid, DSRectLoader, DSText } from 'design-system';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetAdviceQuery } from '~/services/insights/endpoints';
import type { Advice } from '~/services/insights/types';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';
import { getLocalDateFromDate } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';

import {
  ADVICE_CATEGORIES,
  getAdviceCategory,
  isPublicAdvice,
  type AdviceCategory,
  type ShownAdvice,
} from '../advice/advice-rules';
import { ImproveAdviceItem } from '../advice/ImproveAdviceItem';
import { useIsLastWeek, type ReportWeek } from './report-weeks';

/** What a week's meals say, the best first. */
export function WeeklyAdvice({ week }: { week: ReportWeek }) {
  const { advice, isLoading } = useWeekAdvice(week);
  const isShown = useShouldShowAdvice();
  if (isLoading) return <AdvicePlaceholder />;
  const shown = advice.filter(isShown);

  return ADVICE_CATEGORIES.map((category) => {
    const ofCategory = shown.filter((one) => getAdviceCategory(one.insight_breakdown) === category);
    return ofCategory.length > 0 ? (
      <View key={category} style={styles.section}>
        <DSText typography="p2Regular" accessibilityRole="header">
          {t(`improve.advice-sections.${category}`)}
        </DSText>
        {ofCategory.map((one, index) => (
          <ImproveAdviceListItem key={one.type} advice={one} category={category} index={index} week={week} />
        ))}
      </View>
    ) : null;
  });
}

/** Asked for again whenever the member comes back, as they may have logged a meal. */
function useWeekAdvice({ from, to }: ReportWeek) {
  const isLastWeek = useIsLastWeek(from);
  const { currentData, isLoading, refetch } = useGetAdviceQuery({
    from: getLocalDateFromDate(from),
    to: getLocalDateFromDate(to),
    recipeEvent: isLastWeek,
  });
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  return { advice: currentData ?? [], isLoading };
}

function useShouldShowAdvice() {
  const isEatingWindowShown = useKameleoonFlag('insights_eating_window', 'on') === 'on';
  return (advice: Advice): advice is ShownAdvice =>
    isPublicAdvice(advice) && (advice.type !== 'EATING_WINDOW' || isEatingWindowShown);
}

interface ItemProps {
  advice: ShownAdvice;
  category: AdviceCategory;
  /** Within its section. */
  index: number;
  week: ReportWeek;
}

function ImproveAdviceListItem({ advice, category, index, week }: ItemProps) {
  const navigation = useAppNavigation();
  const { type } = advice;
  useFocusEffect(
    useCallback(() => {
      analyticsService.track({ type: 'advice-displayed', advice: type, adviceCategory: category, index });
    }, [type, category, index]),
  );
  const open = () => {
    analyticsService.track({ type: 'advice-tapped', advice: type, index });
    const reportDate = { from: getLocalDateFromDate(week.from), to: getLocalDateFromDate(week.to) };
    navigation.navigate('AdviceDetail', { advice, reportDate });
  };
  return <ImproveAdviceItem advice={advice} onPress={open} />;
}

const AdvicePlaceholder = () => (
  <View style={styles.section}>
    {[1, 2, 3].map((card) => (
      <View key={card} style={styles.placeholder}>
        <DSRectLoader />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: DSGrid[8], paddingTop: DSGrid[24] },
  placeholder: { borderRadius: DSBorderRadius[12], height: 150, overflow: 'hidden' },
});
