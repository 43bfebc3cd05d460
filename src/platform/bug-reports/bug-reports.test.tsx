import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { startBackend } from 'test/backend';

import { useOpenDialog } from '~/platform/dialogs';
import { hideSplash } from '~/platform/splash';

import {
  BugReportHost,
  openBugReport,
  registerBugReportUser,
  setBugReportFeedbackEnabled,
  setBugReportForm,
  setBugReportMetadata,
  setBugReportTheme,
  startBugReports,
  unregisterBugReportUser,
  type BugReportTheme,
} from './index';

const message = { type: 'title', key: 'title', label: 'Title', initialValue: '', isRequired: true } as const;
const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Message = () => useOpenDialog()?.title;

function shake() {
  for (let jolt = 0; jolt < 3; jolt++) {
    const accelerationIncludingGravity = { x: 20, y: -20, z: 9.8 };
    dispatchEvent(Object.assign(new Event('devicemotion'), { accelerationIncludingGravity }));
  }
}

test('shaking the phone opens the form if allowed, and a report that is sent twice arrives once', async () => {
  const { control } = await startBackend('rosa');
  const reports = async () => (await (await control({})).json()).bugReports;
  setBugReportForm([message]);
  setBugReportTheme({ accentColor: 'red' } as BugReportTheme);
  setBugReportMetadata('environment', 'beta');
  registerBugReportUser('rosa');
  render(
    <SafeAreaProvider initialMetrics={PHONE}>
      <BugReportHost />
      <Message />
    </SafeAreaProvider>,
  );

  await act(openBugReport);
  expect(screen.queryByText('Report a problem')).toBeNull();
  startBugReports('key');
  hideSplash();
  await act(openBugReport);
  expect(screen.queryByText('Report a problem')).toBeNull();
  setBugReportFeedbackEnabled(true);
  await waitFor(() => {
    act(shake);
    screen.getByText('Report a problem');
  });

  const send = screen.getByRole('button', { name: 'Send' });
  await userEvent.click(send);
  expect(await reports()).toEqual([]);
  await userEvent.type(screen.getByLabelText('Title'), 'It stands still');
  await control({ fault: 'lost-answer', path: '/bug-reports', times: 1 });
  await userEvent.click(send);
  await screen.findByText('Your report could not be sent');
  await userEvent.click(send);
  await waitFor(() => expect(screen.queryByText('Report a problem')).toBeNull());
  expect(await reports()).toMatchObject([
    { username: 'rosa', answers: { title: 'It stands still' }, metadata: { environment: 'beta' } },
  ]);

  // Logging out closes the form, with everything that the member has entered.
  await act(openBugReport);
  await userEvent.type(screen.getByLabelText('Title'), 'Private');
  act(unregisterBugReportUser);
  expect(screen.queryByText('Report a problem')).toBeNull();
});
