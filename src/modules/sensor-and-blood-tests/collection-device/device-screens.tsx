import doBloodTestTasso3 from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_3.png';
import doBloodTestTassoConfirmation from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_confirmation.png';
import { DSScreen } from 'design-system';

import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useCalcTaskScreenMode } from '~/shared/task-screens/use-calc-task-screen-mode';
import { useTaskTagLineLabel } from '~/shared/task-screens/use-task-tag-line-label';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { BloodTestStep } from '../blood-test/BloodTestStep';
import { useEndWithBloodTestDay } from '../blood-test/use-end-with-blood-test-day';
import { DeviceStory } from './DeviceStory';
import { EnoughBloodAnswers, enoughBloodPage } from './enough-blood-page';

/** Instructions for the device that draws blood. Opens once the barcode of the tube has been checked. */
export function BloodTestTassoInstructionsScreen() {
  const { params } = useAppRoute<'BloodTestTassoInstructions'>();
  const { mode } = useCalcTaskScreenMode({ initialMode: params?.initialMode, isDone: false });
  useEndWithBloodTestDay(mode);
  return (
    <DSScreen scrollDisabled horizontalPadding={false}>
      <DeviceStory mode={mode} tagLineLabel={useTaskTagLineLabel(mode)} />
    </DSScreen>
  );
}

/** Lets members correct whether they collected enough blood for a logged test. If not, offers help. */
export function BloodTestTassoQuantityPickerScreen() {
  const navigation = useAppNavigation();
  const answers = (
    <EnoughBloodAnswers
      onReachOut={() => navigation.push('BloodResultsReachOut')}
      onConfirm={navigation.popToTop}
    />
  );
  return (
    <DSScreen scrollDisabled horizontalPadding={false}>
      <TaskStory mode={TaskScreenMode.Incomplete} pages={[enoughBloodPage(answers)]} />
    </DSScreen>
  );
}

export function BloodTestTassoReachOutScreen() {
  const navigation = useAppNavigation();
  return (
    <BloodTestStep
      image={doBloodTestTasso3}
      screenTitle={t('blood-test-tasso-task.reach-out.screen-title')}
      miniTitle={t('blood-test-tasso-task.reach-out.mini-title')}
      title={t('blood-test-tasso-task.reach-out.title')}
      body="blood-test-tasso-task.reach-out.body"
      button={{
        text: t('blood-test-tasso-task.reach-out.cta'),
        accessibilityHint: t('blood-test-tasso-task.reach-out.cta-accessibility-hint'),
        onPress: () => openIntercomChat('blood_test_tasso_reach_out_screen'),
      }}
      onBack={navigation.goBack}
      onClose={navigation.popToTop}
    />
  );
}

export function BloodTestTassoConfirmationScreen() {
  const navigation = useAppNavigation();
  return (
    <BloodTestStep
      image={doBloodTestTassoConfirmation}
      miniTitle={t('blood-test-tasso-task.confirmation.mini-title')}
      title={t('blood-test-tasso-task.confirmation.title')}
      body="blood-test-tasso-task.confirmation.body"
      button={{
        text: t('blood-test-tasso-task.confirmation.cta'),
        onPress: () => navigation.push('BloodTestPostSample'),
      }}
      onClose={navigation.popToTop}
    />
  );
}
