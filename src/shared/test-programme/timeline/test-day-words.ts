import { StackActions } from '@react-navigation/native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { isTestDayOver, type TestStage } from '~/domain/test-programme/test-day';
import { showAlert, type DialogButton } from '~/platform/dialogs';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/test-day';
import { t } from '~/translations/i18n';
import { formatDateLocale } from '~/utils/format-dates';
import { navigationRef } from '~/utils/navigation';

import { taskRoutes } from '../task-routes';
import { describeSensorWait } from '../todo-items/due-texts';

/** Lets members choose another test day. They can do this until the sensor is applied. */
const chooseDay = (): DialogButton => ({
  text: t('test-day.choose-day'),
  onPress: () => {
    const { name, params } = taskRoutes[ParticipantEventKey.TaskSelectStartDate]!;
    navigationRef.dispatch(StackActions.push(name, params));
  },
});

/** Opens the support chat, where members can get another test day. */
const contactUs = (): DialogButton => ({
  text: t('test-day.contact-us'),
  onPress: () => void openIntercomChat('test_day_over', 'chat'),
});

/** Buttons of the alert that is shown if the test can't go on. Its texts give the reason. */
const alertButtons = {
  'sensor-first': () => [],
  // The text also tells members to log the sensor, in case they have already applied it.
  'sensor-too-late': () => [chooseDay()],
  'ready-too-late': () => [contactUs()],
  over: () => [contactUs()],
} satisfies Partial<Record<TestStage, () => DialogButton[]>>;

const isObstacle = (stage: TestStage): stage is keyof typeof alertButtons => stage in alertButtons;

/** Returns the reason why the member can't eat the next test meal, or `undefined` if they can. */
export function describeObstacle(stage: TestStage, sensorReadyAt?: Date): string | undefined {
  if (isObstacle(stage)) return t(`test-day.${stage}.list`);
  return stage === 'calibrating' ? describeSensorWait(sensorReadyAt) : undefined;
}

/**
 * If the test can't go on, shows an alert with the reason, and returns true. `goOn` is a button for members
 * who can continue anyway, for example because they have already eaten.
 */
export function alertIfTestCannotGoOn(stage: TestStage, goOn?: DialogButton): boolean {
  if (!isObstacle(stage)) return false;
  showAlert({
    title: t(`test-day.${stage}.title`),
    message: t(`test-day.${stage}.body`),
    buttons: [...alertButtons[stage](), ...(goOn ? [goOn] : []), { text: t('test-day.close') }],
  });
  return true;
}

/** Calls `goOn`. If the test day is over, first asks whether the member did it on that day. */
export function askIfDoneOn(day: Date, what: string, goOn: () => void) {
  if (!isTestDayOver(day)) return goOn();
  showAlert({
    title: what,
    message: t('test-day.question', { date: formatDateLocale(day, 'EEEE d LLLL') }),
    buttons: [
      { text: t('test-day.yes'), onPress: goOn },
      { text: t('test-day.no'), onPress: () => alertIfTestCannotGoOn('over') },
    ],
  });
}
