import { isBefore, startOfToday } from 'date-fns';

import { showAlert, type DialogButton } from '~/platform/dialogs';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/set-meals';
import '~/translations/en/test-day-over';
import { t } from '~/translations/i18n';
import { PrettyDisplayTime } from '~/utils/display-time';
import { formatDateLocale } from '~/utils/format-dates';

// A test belongs to its day: another one is for support to give.

const sendToSupport = (title: string, message: string, ...others: DialogButton[]) =>
  showAlert({
    title,
    message,
    buttons: [
      { text: t('test-day-over.contact-us'), onPress: () => void openIntercomChat('test_day_over', 'chat') },
      ...others,
      { text: t('test-day-over.close') },
    ],
  });

export const isTestDayOver = (day: Date) => isBefore(day, startOfToday());

/** On the test day itself, whoever has eaten can still log it. */
export const orLog = (logEaten: () => void): DialogButton => ({
  text: t('test-day-over.eaten'),
  onPress: logEaten,
});

export const sayTestDayIsOver = (logEaten?: () => void) =>
  sendToSupport(t('test-day-over.title'), t('test-day-over.body'), ...(logEaten ? [orLog(logEaten)] : []));

export const saySensorIsTooLate = (readyTime: Date, logEaten: () => void) =>
  sendToSupport(
    t('test-day-over.sensor-title', { time: PrettyDisplayTime(readyTime) }),
    t('test-day-over.sensor-body'),
    orLog(logEaten),
  );

/** Early in the morning the test can still wait for it. */
export const saySensorIsFirst = (logEaten: () => void) =>
  showAlert({
    title: t('test-day-over.sensor-first'),
    message: t('test-day-over.new-sensor'),
    buttons: [orLog(logEaten), { text: t('test-day-over.close') }],
  });

/** It may have been put on last night, and not been told of. Until it is on, members can move the test themselves. */
export const askIfSensorIsOn = (chooseDay: () => void, goOn: DialogButton) =>
  showAlert({
    title: t('set-meals.breakfast-sensor-first'),
    message: `${t('test-day-over.new-sensor')} ${t('test-day-over.choose-day-body')}`,
    buttons: [
      { text: t('test-day-over.choose-day'), onPress: chooseDay },
      goOn,
      { text: t('test-day-over.close') },
    ],
  });

/** What the list of a past day still asks for can be told, if it was done on that day. */
export function goOnIfDoneOn(day: Date, what: string, goOn: () => void) {
  if (!isTestDayOver(day)) return goOn();
  showAlert({
    title: what,
    message: t('test-day-over.question', { date: formatDateLocale(day, 'EEEE d LLLL') }),
    buttons: [
      { text: t('test-day-over.yes'), onPress: goOn },
      { text: t('test-day-over.no'), onPress: sayTestDayIsOver },
    ],
  });
}
