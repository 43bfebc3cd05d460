import picture from 'assets/images/tasks/task/study-start-clear-testing/clear_testing_tip_1.png';
import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { TipsFeedbackCard } from '~/shared/task-screens/week-calendar/TipsFeedbackCard';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';

const tips = [
  { iconName: 'LunchCentreOff', key: 'fast-overnight' },
  { iconName: 'Blood', key: 'stay-hydrated' },
  { iconName: 'BusOff', key: 'limit-travel' },
  { iconName: 'Home', key: 'time-and-privacy' },
  { iconName: 'Cycle', key: 'avoid-exercise' },
  { iconName: 'Support', key: 'we-can-help' },
] as const;

/** Tips for choosing a good test day. */
export function SelectStudyStartDateTips() {
  return (
    <View style={styles.tips}>
      <DSText typography="p2Light">{t('select-study-start-date.clear-testing.tips-title')}</DSText>
      <TipsFeedbackCard
        image={picture}
        title={t('select-study-start-date.clear-testing-b-flow.feedback-tips.title')}
        body={t('select-study-start-date.clear-testing-b-flow.feedback-tips.body')}
        feedbackTips={tips.map(({ iconName, key }) => ({
          iconName,
          title: t(`select-study-start-date.clear-testing.test-tips.${key}`),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tips: { gap: DSGrid[16] } });
