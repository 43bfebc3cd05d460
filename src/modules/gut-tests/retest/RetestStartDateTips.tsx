import testDay from 'assets/images/tasks/task/study-start-clear-testing/clear_testing_tip_1.png';
import checkIn from 'assets/images/tasks/task/study-start-clear-testing/clear_testing_tip_3.png';
import { DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { PhaseItem } from '~/shared/task-screens/week-calendar/PhaseItem';
import { TipsFeedbackCard } from '~/shared/task-screens/week-calendar/TipsFeedbackCard';
import '~/translations/en/microbiome-retest';
import { t } from '~/translations/i18n';

export function RetestStartDateTips() {
  return (
    <View style={styles.tips}>
      <DSText typography="p2Light">{t('microbiome-retest.setup-task.tips.title')}</DSText>
      <TipsFeedbackCard
        image={checkIn}
        title={t('microbiome-retest.setup-task.tips.check-in.title')}
        body={
          <PhaseItem
            text={t('microbiome-retest.setup-task.tips.check-in.label')}
            color={DSColors.tealDecorative}
          />
        }
        feedbackTips={[
          { title: t('microbiome-retest.setup-task.tips.check-in.tip-1'), iconName: 'EditNote' },
          { title: t('microbiome-retest.setup-task.tips.check-in.tip-2'), iconName: 'EditNote' },
          { title: t('microbiome-retest.setup-task.tips.check-in.tip-3'), iconName: 'GlassFood' },
          { title: t('microbiome-retest.setup-task.tips.check-in.tip-4'), iconName: 'Plus' },
        ]}
      />
      <TipsFeedbackCard
        image={testDay}
        title={t('microbiome-retest.setup-task.tips.test-day.title')}
        body={
          <PhaseItem
            text={t('microbiome-retest.setup-task.tips.test-day.label')}
            color={DSColors.primaryBrandDefault}
          />
        }
        feedbackTips={[
          { title: t('microbiome-retest.setup-task.tips.test-day.tip-1'), iconName: 'Home' },
          { title: t('microbiome-retest.setup-task.tips.test-day.tip-2'), iconName: 'Doc' },
          { title: t('microbiome-retest.setup-task.tips.test-day.tip-3'), iconName: 'Poop' },
          { title: t('microbiome-retest.setup-task.tips.test-day.tip-4'), iconName: 'Pill' },
          { title: t('microbiome-retest.setup-task.tips.test-day.tip-5'), iconName: 'Chat' },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tips: { gap: DSGrid[16] } });
