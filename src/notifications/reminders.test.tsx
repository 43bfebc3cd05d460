import { act, render } from '@testing-library/react';

import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import type { LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import * as phone from '~/platform/notifications';
import { registerForPushNotificationsAsync } from '~/platform/notifications/permission';

import { calculateSetMealRelativeDueDate, calculateTaskRelativeDueDate } from './due-dates';
import { cancelOldReflectBiologyReminders, isOldReflectBiologyTaskNotification } from './reflect-biology';
import { getReminderContent } from './reminder-content';
import { cancelAllReminders, rescheduleReminders, type ReminderRequest } from './reschedule-reminders';
import { Scheduler } from './Scheduler';

const MINUTE = 60_000;
const now = new Date(2025, 2, 5, 12);

const reminder = (title: string, minutesFromNow: number, link?: string): ReminderRequest => ({
  content: { title, ...(link !== undefined && { data: { link } }) },
  trigger: { date: new Date(now.getTime() + minutesFromNow * MINUTE) },
});

const getTitles = async () => (await phone.getScheduledNotifications()).map(({ content }) => content.title);

beforeEach(async () => {
  jest.useFakeTimers({ now });
  for (const { identifier } of await phone.getScheduledNotifications())
    await phone.cancelNotification(identifier);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('rescheduling', () => {
  it('replaces the coming reminders of one kind and no others', async () => {
    await rescheduleReminders('scan-reminder', [reminder('Scan', 10)]);
    await rescheduleReminders('daily-reminder', [reminder('Old', 10)]);
    await rescheduleReminders('daily-reminder', [
      reminder('Past', -1),
      reminder('New', 10, 'kiv://open-meal/7'),
    ]);
    expect(await phone.getScheduledNotifications()).toMatchObject([
      { content: { title: 'Scan', data: { type: 'scan-reminder' } } },
      { content: { title: 'New', data: { type: 'daily-reminder', link: 'kiv://open-meal/7' } } },
    ]);
    await rescheduleReminders('daily-reminder', []);
    expect(await getTitles()).toEqual(['Scan']);
  });

  it('leaves no reminders behind if the member logs out while they are being scheduled', async () => {
    const planning = rescheduleReminders('daily-reminder', [reminder('First', 10), reminder('Second', 20)]);
    await Promise.all([planning, cancelAllReminders()]);
    expect(await getTitles()).toEqual([]);
  });

  it('reports a reminder that the phone refuses, and sets the rest', async () => {
    clearCrashReports();
    jest.spyOn(phone, 'scheduleNotification').mockRejectedValueOnce(new Error('refused'));
    await rescheduleReminders('daily-reminder', [reminder('First', 10), reminder('Second', 20)]);
    expect(await getTitles()).toEqual(['Second']);
    expect(getCrashReports()).toMatchObject([{ title: 'Notifications Error' }]);
  });

  it('waits until the inputs haven’t changed for five seconds, or the member leaves the app', async () => {
    const inputs: { requests?: ReminderRequest[] } = { requests: [reminder('First', 10)] };
    const draw = () => <Scheduler identifier="daily-reminder" inputsHook={() => inputs.requests} />;
    const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
    const { rerender } = render(draw());
    await wait(4000);
    inputs.requests = [reminder('Second', 10)];
    rerender(draw());
    await wait(4000);
    inputs.requests = [reminder('Second', 10)];
    rerender(draw());
    expect(await getTitles()).toEqual([]);
    await wait(1000);
    expect(await getTitles()).toEqual(['Second']);

    // The inputs are missing if the phone has no network, for example.
    inputs.requests = undefined;
    rerender(draw());
    await wait(5000);
    expect(await getTitles()).toEqual(['Second']);

    // Phones stop the timers of apps in the background.
    inputs.requests = [reminder('Third', 10)];
    rerender(draw());
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
    await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
    expect(await getTitles()).toEqual(['Third']);
  });
});

it('removes reminders that earlier versions of the app have scheduled', async () => {
  const data = { local_notification_type: 'task-reflect-biology' };
  await phone.scheduleNotification({ title: 'Old', data }, reminder('', 10).trigger.date);
  await rescheduleReminders('reflect-biology', [reminder('New', 10)]);
  await cancelOldReflectBiologyReminders();
  expect(await getTitles()).toEqual(['New']);

  const ago = (minutes: number) => new Date(now.getTime() - minutes * MINUTE);
  expect([1650, 1651].map((minutes) => isOldReflectBiologyTaskNotification(ago(minutes)))).toEqual([
    false,
    true,
  ]);
});

it('due times depend on the logged meals and events', () => {
  const meal = (meal_type: string, start: Date, brand_name: string): LoggedMeal => ({
    meal_type,
    start_at: start.toISOString(),
    dishes: [{ servings: [{ food: { brand_name } }] }],
  });
  const meals = [
    meal('Breakfast', new Date(2025, 2, 5, 7), 'Other'),
    meal('Breakfast', new Date(2025, 2, 4, 8), 'Kiv'),
    meal('Breakfast', new Date(2025, 2, 5, 8), 'Kiv'),
  ];
  expect(calculateSetMealRelativeDueDate(now, 90, 'Breakfast', meals)).toEqual(new Date(2025, 2, 5, 9, 30));
  expect(calculateSetMealRelativeDueDate(now, 90, 'Lunch', meals)).toBeUndefined();

  const events = [{ event_type: 'BOX_SCANNED', measured_at: now.toISOString() }] as ParticipantEvent[];
  expect(calculateTaskRelativeDueDate({ days: 3 }, 'BOX_SCANNED', events)).toEqual(new Date(2025, 2, 8, 12));
  expect(calculateTaskRelativeDueDate({ days: 3 }, 'OTHER', events)).toBeUndefined();
});

it('the text of a reminder contains its parameters', async () => {
  expect(getReminderContent('blood-test-reminder-before', { dueTime: '9:15' }).body).toContain('9:15');
});

it.each([
  { status: 'granted', canAskAgain: true, answer: 'granted', result: 'granted', opensSettings: true },
  { status: 'denied', canAskAgain: false, answer: 'denied', result: 'undetermined', opensSettings: true },
  { status: 'undetermined', canAskAgain: true, answer: 'granted', result: 'granted', opensSettings: false },
  { status: 'denied', canAskAgain: true, answer: 'undetermined', result: 'denied', opensSettings: false },
] as const)('asks for the permission, or opens the settings: %j', async (given) => {
  const { status, canAskAgain, answer, result, opensSettings } = given;
  jest.spyOn(phone, 'getNotificationPermission').mockResolvedValue({ status, canAskAgain });
  jest.spyOn(phone, 'requestNotificationPermission').mockResolvedValue({ status: answer, canAskAgain });
  const openSettings = jest.spyOn(phone, 'openNotificationSettings');
  expect(await registerForPushNotificationsAsync()).toBe(result);
  expect(openSettings).toHaveBeenCalledTimes(opensSettings ? 1 : 0);
});
