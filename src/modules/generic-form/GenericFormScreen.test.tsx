import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { GenericFormScreen } from './GenericFormScreen';

const press = async (text: string) => userEvent.click(await screen.findByText(text));

const responsesSent = () =>
  (fetch as jest.MockedFunction<typeof fetch>).mock.calls.filter(([input]) =>
    (input as Request).url.endsWith('/response'),
  ).length;

test('keeps the answers when the member goes back, and saves them once even if the next step fails', async () => {
  const { store, control, log } = await startBackend('rosa');
  jest.spyOn(globalThis, 'fetch');
  const onFormSubmitSuccess = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({});
  await openScreen({
    store,
    name: 'GenericForm',
    screen: GenericFormScreen,
    params: { formId: 'J0k6ECRJRc6vn-VJ7ML32Q', formType: 'program-reflection', onFormSubmitSuccess },
  });

  await press('Next');
  await screen.findByText('Please make a selection');
  await press('It was hard');
  expect(screen.queryByText('Please make a selection')).toBeNull();
  await press('Next');
  await press('Cravings');
  await userEvent.click(screen.getByLabelText('Go back'));
  await press('Next');
  await press('Next');
  await screen.findByText('How did you feel?');
  for (const slider of screen.getAllByRole('slider')) {
    act(() => slider.focus());
    await userEvent.keyboard('{ArrowRight}');
  }
  await press('Next');
  await screen.findByText('Everyone has hard weeks');

  await control({ fault: '500', path: 'response', times: 1 });
  await press('Done');
  await waitFor(() => expect(responsesSent()).toBe(1));
  expect(onFormSubmitSuccess).not.toHaveBeenCalled();
  await press('Done');
  await waitFor(() => expect(onFormSubmitSuccess).toHaveBeenCalledTimes(1));
  await press('Done');
  await waitFor(() => expect(onFormSubmitSuccess).toHaveBeenCalledTimes(2));
  expect(responsesSent()).toBe(2);
  expect(log).toEqual([]);
});
