import { addSeconds } from 'date-fns';

import { sampleFoodIds } from '~/domain/meal/sample-foods';
import { promptForText, showAlert } from '~/platform/dialogs';
import { requestNotificationPermission, scheduleNotification } from '~/platform/notifications';
import { getUrlFromDeepLink, type DeepLink } from '~/utils/deep-links';
import { isSetMealType } from '~/utils/set-meal-type';

// For the developer menu: notifications that appear after a short time, to test what a tap on them opens.

const DELAY_S = 20;

async function scheduleTestNotification(title: string, deepLink: DeepLink) {
  try {
    // Without this permission, phones and browsers accept the notification, but never show it.
    const { status } = await requestNotificationPermission();
    if (status !== 'granted') throw new Error('Notifications are not allowed.');
    const data = { link: getUrlFromDeepLink(deepLink) };
    await scheduleNotification({ title, data }, addSeconds(new Date(), DELAY_S));
    showAlert({ title: 'Test notification scheduled.' });
  } catch (error) {
    showAlert({
      title: 'Test notification error,',
      message: error instanceof Error ? error.message : String(error),
    });
  }
}

export const scheduleBloodTestReminderNotification = () =>
  scheduleTestNotification('Have you done your blood test?', { path: 'open-do-blood-test' });

export const scheduleCouldNotScoreFoodTestNotification = () =>
  scheduleTestNotification('Tap to open could not score food screen', {
    path: 'could-not-score-food',
    id: sampleFoodIds.scored,
  });

export const scheduleOpenFoodDetailsTestNotification = () =>
  scheduleTestNotification('Tap to open food details', {
    path: 'open-food-details',
    id: sampleFoodIds.scored,
  });

export const scheduleOpenJournalTestNotification = () =>
  scheduleTestNotification('Tap to open journal', { path: 'open-screen', screen_name: 'JournalScreen' });

export const scheduleOpenSetMealTestNotification = () =>
  promptForText(
    'Enter set meal type (b|l)',
    (type) => {
      if (!isSetMealType(type) || type === 's') return;
      void scheduleTestNotification(`Tap to open set ${type}`, {
        path: 'open-timeline-set-meal',
        set_meal_type: type,
      });
    },
    'b',
  );

export const scheduleOpenTaskTestNotification = () =>
  promptForText(
    'Enter task event key',
    (key) =>
      void scheduleTestNotification(`Tap to open ${key}`, { path: 'open-timeline-task', event_key: key }),
    'SETUP_GLUCOSE_MONITOR',
  );
