import { act, render, screen } from '@testing-library/react';

import {
  cancelNotification,
  getScheduledNotifications,
  scheduleNotification,
  useLastNotificationTap,
} from './index';

const DAY = 24 * 60 * 60 * 1000;

const shown: FakeNotification[] = [];

class FakeNotification extends EventTarget {
  static permission = 'granted';
  constructor(readonly title: string) {
    super();
    shown.push(this);
  }
  close() {}
}

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(window, { Notification: FakeNotification, focus: () => undefined });
});
afterEach(() => jest.useRealTimers());

it('a scheduled notification appears on time, and a tap on it returns its data', async () => {
  const LastTap = () => String(useLastNotificationTap()?.data.link ?? 'none');
  render(<LastTap />);

  const data = { link: 'kiv://open-meal/7' };
  await scheduleNotification({ title: 'Cancelled' }, new Date(Date.now() + DAY));
  await scheduleNotification({ title: 'In forty days', data }, new Date(Date.now() + 40 * DAY));
  await cancelNotification((await getScheduledNotifications())[0]?.identifier ?? '');

  jest.advanceTimersByTime(40 * DAY - 1);
  expect(shown).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(shown.map(({ title }) => title)).toEqual(['In forty days']);
  expect(await getScheduledNotifications()).toEqual([]);

  screen.getByText('none');
  act(() => void shown[0]?.dispatchEvent(new Event('click')));
  screen.getByText('kiv://open-meal/7');
});
