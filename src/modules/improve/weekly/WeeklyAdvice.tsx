import { useFocusEffect } from '@react-navigation/native';
import { DSBorderRadius, DSGrid, DSRectLoader } from 'design-system';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { Loaded } from '~/shared/lists/Loaded';
import { getLocalDateFromDate } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';

import type { AdviceCategory, ShownAdvice } from '../advice/advice-rules';
import { AdviceSections } from '../advice/AdviceSections';
import { ImproveAdviceItem } from '../advice/ImproveAdviceItem';
import type { ReportWeek } from './report-weeks';
import { useWeekAdvice } from './use-week-advice';

/** What a week's meals say. */
export const WeeklyAdvice = ({ week }: { week: ReportWeek }) => (
  <Loaded query={useWeekAdvice(week)} isPart placeholder={<AdvicePlaceholder />}>
    {(advice) => (
      <AdviceSections
        advice={advice}
        renderItem={(one, category, index) => (
          <ImproveAdviceListItem advice={one} category={category} index={index} week={week} />
        )}
      />
    )}
  </Loaded>
);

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
