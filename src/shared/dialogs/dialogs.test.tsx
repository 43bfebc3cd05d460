import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { scheduleOpenSetMealTestNotification } from '~/notifications/test-notifications';
import { showAlert } from '~/platform/dialogs';
import { getScheduledNotifications } from '~/platform/notifications';
import { share } from '~/platform/share';

import { DialogHost } from './DialogHost';
import { KivActionSheet, type ActionSheetHandle } from './KivActionSheet';

const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

it('dialogs open one after the other, and Escape only closes those that can be cancelled', async () => {
  const onDelete = jest.fn();
  render(<DialogHost />);
  act(() => {
    showAlert({
      title: 'Delete meal?',
      buttons: [{ text: 'Cancel' }, { text: 'Delete', onPress: onDelete }],
      isCancelable: false,
    });
    showAlert({ title: 'Meal deleted' });
  });

  screen.getByText('Delete meal?');
  expect(screen.queryByText('Meal deleted')).toBeNull();
  await userEvent.keyboard('{Escape}');
  await press('Delete');
  expect(onDelete).toHaveBeenCalledTimes(1);

  screen.getByText('Meal deleted');
  await userEvent.keyboard('{Escape}');
  expect(screen.queryByText('Meal deleted')).toBeNull();
});

it('a prompt returns the text, and the focus goes back to the button that opened it', async () => {
  Object.assign(window, { Notification: { requestPermission: async () => 'granted' } });
  render(
    <>
      <button>Test</button>
      <DialogHost />
    </>,
  );
  const opener = screen.getByText('Test');
  opener.focus();
  act(scheduleOpenSetMealTestNotification);
  const field = screen.getByDisplayValue('b');
  await waitFor(() => expect(document.activeElement).toBe(field));
  await userEvent.clear(field);
  await userEvent.type(field, 'l');
  await press('Submit');

  await screen.findByText('Test notification scheduled.');
  const link = expect.stringContaining('open-timeline-set-meal?set_meal_type=l');
  expect(await getScheduledNotifications()).toMatchObject([
    { content: { title: 'Tap to open set l', data: { link } } },
  ]);
  await press('OK');
  expect(document.activeElement).toBe(opener);
});

it('an action sheet reports the chosen action, but not that it was cancelled', async () => {
  const onPress = jest.fn();
  const sheet = createRef<ActionSheetHandle>();
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KivActionSheet
        ref={sheet}
        title="Your Lunch"
        options={['Edit meal timing', 'Delete meal', 'Cancel']}
        cancelButtonIndex={2}
        onPress={onPress}
      />
      <DialogHost />
    </SafeAreaProvider>,
  );

  act(() => sheet.current?.show());
  await screen.findByText('Your Lunch');
  await userEvent.keyboard('{Escape}');
  expect(screen.queryByText('Your Lunch')).toBeNull();
  expect(onPress).not.toHaveBeenCalled();

  act(() => sheet.current?.show());
  await press('Delete meal');
  expect(onPress.mock.calls).toEqual([[1]]);
  expect(screen.queryByText('Your Lunch')).toBeNull();
});

it('sharing offers to copy the text if the browser can’t share', async () => {
  const user = userEvent.setup();
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <DialogHost />
    </SafeAreaProvider>,
  );
  const write = jest.spyOn(navigator.clipboard, 'writeText');
  const shareLunch = () => {
    let result: ReturnType<typeof share> | undefined;
    act(() => {
      result = share({ title: 'Lunch', message: 'My lunch', link: 'https://kiv.test/1' });
    });
    return result;
  };

  const copied = shareLunch();
  await user.click(await screen.findByRole('button', { name: 'Copy' }));
  expect(await copied).toEqual({ isShared: true, target: 'copy' });
  expect(write.mock.calls).toEqual([['My lunch\nhttps://kiv.test/1']]);

  const left = shareLunch();
  await screen.findByText('Lunch');
  await user.keyboard('{Escape}');
  expect(await left).toEqual({ isShared: false });
});
