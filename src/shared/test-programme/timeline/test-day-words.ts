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

/** Until the sensor is on, members can move the test themselves. */
const chooseDay = (): DialogButton => ({
  text: t('test-day.choose-day'),
  onPress: () => {
    const { name, params } = taskRoutes[ParticipantEventKey.TaskSelectStartDate]!;
    navigationRef.dispatch(StackActions.push(name, params));
  },
});

/** A test belongs to its day: another one is for support to give. */
const contactUs = (): DialogButton => ({
  text: t('test-day.contact-us'),
  onPress: () => void openIntercomChat('test_day_over', 'chat'),
});

/** The ways on from where the test can't go on. Its texts say why. */
const waysOn = {
  'sensor-first': () => [],
  // It may have been put on last night, and not been told of.
  'sensor-too-late': () => [chooseDay()],
  'ready-too-late': () => [contactUs()],
  over: () => [contactUs()],
} satisfies Partial<Record<TestStage, () => DialogButton[]>>;

const isObstacle = (stage: TestStage): stage is keyof typeof waysOn => stage in waysOn;

/** What keeps the member from the next test meal, if anything does. */
export function describeObstacle(stage: TestStage, sensorReadyAt?: Date): string | undefined {
  if (isObstacle(stage)) return t(`test-day.${stage}.list`);
  return stage === 'calibrating' ? describeSensorWait(sensorReadyAt) : undefined;
}

/** Tells whoever is about to go on with the test why they can't; `goOn` is for those who know better. */
export function sayObstacle(stage: TestStage, goOn?: DialogButton): boolean {
  if (!isObstacle(stage)) return false;
  showAlert({
    title: t(`test-day.${stage}.title`),
    message: t(`test-day.${stage}.body`),
    buttons: [...waysOn[stage](), ...(goOn ? [goOn] : []), { text: t('test-day.close') }],
  });
  return true;
}

/** What the list of a past day still asks for can be told, if it was done on that day. */
export function goOnIfDoneOn(day: Date, what: string, goOn: () => void) {
  if (!isTestDayOver(day)) return goOn();
  showAlert({
    title: what,
    message: t('test-day.question', { date: formatDateLocale(day, 'EEEE d LLLL') }),
    buttons: [
      { text: t('test-day.yes'), onPress: goOn },
      { text: t('test-day.no'), onPress: () => sayObstacle('over') },
    ],
  });
}
