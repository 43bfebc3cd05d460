import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { store } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { MessagingContainer } from './MessagingContainer';
import { useMessage } from './use-message';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function renderMessages() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store.present}>{children}</Provider>
  );
  render(<MessagingContainer />, { wrapper });
  return renderHook(useMessage, { wrapper }).result.current;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined as never);
});
afterEach(() => jest.useRealTimers());

it('shows the newest message with two buttons at most, for as long as it says', async () => {
  const { addMessage } = renderMessages();
  const onFinish = jest.fn();
  const action = jest.fn();
  act(() => addMessage({ message: { body: 'An older one' }, dismissAfter: 1000 }));
  await pass(900);
  act(() =>
    addMessage({
      message: { body: 'Meal deleted' },
      actions: ['Undo', 'Help', 'More'].map((label) => ({ label, action })),
      dismissAfter: null,
      onFinish,
    }),
  );
  await pass(60_000);
  screen.getByText('Meal deleted');
  expect(screen.queryByText('An older one')).toBeNull();
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(['Undo', 'Help']);

  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  await pass(500);
  expect(action).toHaveBeenCalledTimes(1);
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Meal deleted')).toBeNull();
});

it('takes a message away without its end, and reports what it calls an error', () => {
  clearCrashReports();
  const { addMessage, removeMessage, showGenericErrorMessage } = renderMessages();
  const onFinish = jest.fn();
  act(() => addMessage({ message: { body: 'Saved' }, onFinish }));
  act(removeMessage);
  expect(screen.queryByText('Saved')).toBeNull();
  expect(onFinish).not.toHaveBeenCalled();

  act(() => showGenericErrorMessage({ title: 'Planning Error' }));
  screen.getByText('Sorry, something went wrong');
  expect(getCrashReports()).toMatchObject([{ title: 'Planning Error' }]);
});
