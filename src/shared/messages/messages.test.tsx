import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { AppModalProvider } from '~/shared/app-modal/AppModalProvider';
import { store } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { MessagingContainer } from './MessagingContainer';
import { useMessage } from './use-message';
import { useTellUnsaved } from './use-tell-unsaved';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function renderMessages() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store.present}>
      <AppModalProvider>{children}</AppModalProvider>
    </Provider>
  );
  render(<MessagingContainer />, { wrapper });
  const useMessages = () => ({ ...useMessage(), tellUnsaved: useTellUnsaved() });
  return renderHook(useMessages, { wrapper }).result.current;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined as never);
});
afterEach(() => jest.useRealTimers());

it('shows only the newest message, with at most two buttons, until one of them is pressed', async () => {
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

it('removes a message without calling `onFinish`, and reports generic errors', () => {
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

it('offers to save each unsaved meal again until the member responds, even after other messages', async () => {
  const { showToast, removeMessage, tellUnsaved } = renderMessages();
  const tried: string[] = [];
  const fail = (subject: string) =>
    act(() =>
      tellUnsaved(`${subject} wasn’t saved`, { anotherTry: { subject, start: () => tried.push(subject) } }),
    );
  fail('Lunch');
  act(() => showToast('Added to your favourites', { dismissAfter: 1000 }));
  expect(screen.queryByText('Lunch wasn’t saved')).toBeNull();
  await pass(1500);
  screen.getByText('Lunch wasn’t saved');
  act(removeMessage);
  fail('Dinner');

  for (const meal of ['Dinner', 'Lunch']) {
    screen.getByText(`${meal} wasn’t saved`);
    fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
    await pass(500);
  }
  expect(tried).toEqual(['Dinner', 'Lunch']);
  expect(screen.queryByRole('button')).toBeNull();
});
