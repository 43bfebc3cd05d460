import { useFocusEffect } from '@react-navigation/native';
import { DSBorderRadius, DSColors, DSGrid, DSRectLoader, DSRow } from 'design-system';
import { useCallback } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { Loaded } from '~/shared/lists/Loaded';
import { getLocalDateFromDate } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';

import { SUPPORTED_TYPES, type AdviceCategory, type ShownAdvice } from '../advice/advice-rules';
import { AdviceSections } from '../advice/AdviceSections';
import { ImproveAdviceItem } from '../advice/ImproveAdviceItem';
import type { ReportWeek } from './report-weeks';
import { useWeekAdvice } from './use-week-advice';

/** Shows the advice on a week's meals. */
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
  /** Position within the section. */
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

/** Shown while the advice loads: a title, and a card for each measure. */
const AdvicePlaceholder = () => (
  <View style={styles.placeholder}>
    <Block width="40%" height={DSGrid[20]} />
    {SUPPORTED_TYPES.map((type) => (
      <View key={type} style={styles.card}>
        <DSRow style={styles.line}>
          <Block width={42} height={42} />
          <View style={styles.texts}>
            <Block width="80%" height={DSGrid[16]} />
            <Block width="50%" height={DSGrid[12]} />
          </View>
          <Block width={DSGrid[40]} height={DSGrid[16]} />
          <Block width={DSGrid[12]} height={DSGrid[12]} isRound />
        </DSRow>
        <DSRow style={styles.line}>
          {['value', 'target', 'days'].map((box) => (
            <View key={box} style={styles.texts}>
              <Block width="100%" height={DSGrid[56]} />
            </View>
          ))}
        </DSRow>
        <DSRow style={styles.line}>
          <Block width="50%" height={DSGrid[16]} />
          <Block width={DSGrid[24]} height={DSGrid[24]} isRound />
        </DSRow>
      </View>
    ))}
  </View>
);

interface BlockProps {
  width: DimensionValue;
  height: number;
  isRound?: boolean;
}

const Block = ({ width, height, isRound = false }: BlockProps) => (
  <View style={[styles.block, { height, width }, isRound && styles.round]}>
    <DSRectLoader />
  </View>
);

const styles = StyleSheet.create({
  block: { borderRadius: DSBorderRadius[4], overflow: 'hidden' },
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
  line: { alignItems: 'center', gap: DSGrid[12], justifyContent: 'space-between' },
  placeholder: { gap: DSGrid[8], paddingTop: DSGrid[24] },
  round: { borderRadius: DSBorderRadius.full },
  texts: { flex: 1, gap: DSGrid[4] },
});
