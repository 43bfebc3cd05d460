import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { addDays } from 'date-fns';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { getBreadcrumbs } from '~/platform/crash-reports/reports';
import { npsSlice } from '~/store/slices/nps';
import { createStore } from '~/store/store';

import { findDueSurvey } from './due-survey';
import { NPSModal } from './NPSModal';

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

const now = new Date('2025-06-01T12:00:00Z');
const daysAgo = (days: number) => addDays(now, -days).toISOString();
const noneRecorded = npsSlice.getInitialState();

test.each([
  [[6, undefined], undefined],
  [[7, undefined], 'PostTestNps'],
  [[14, 7], 'PostTestNps'],
  [[15, undefined], undefined],
  [[60, 7], 'PostInsightsNps'],
  [[60, 15], undefined],
  [[60, 29], 'MatureNps'],
  [[90, 85], 'PostPlanNps'],
  [[90, 86], undefined],
] as const)('the days since the test and the results decide which survey is due: %j', (days, due) => {
  const [sinceStart, sinceResults] = days;
  const recorded = {
    ...noneRecorded,
    logInAfterResultsDate: sinceResults === undefined ? undefined : daysAgo(sinceResults),
  };
  const facts = { recorded, studyStartedAt: daysAgo(sinceStart), events: [], now };
  expect(findDueSurvey(facts)).toBe(due);
  if (due === 'PostTestNps')
    expect(findDueSurvey({ ...facts, recorded: { ...recorded, recordedPostTestNPS: true } })).not.toBe(due);
});

test('the survey about a retest is due the day after its sample was sent', () => {
  const returned = (measured_at: string) =>
    [{ event_type: 'RETURN_STOOL_SAMPLE', test_configuration_id: 'two', measured_at }] as ParticipantEvent[];
  const activeTest = { test_config_id: 'two', test_configuration_type: 'GUT_RETEST_KIT' };
  const dueAfter = (days: number) =>
    findDueSurvey({ recorded: noneRecorded, activeTest, events: returned(daysAgo(days)), now });
  expect([dueAfter(0), dueAfter(1)]).toEqual([undefined, 'PostGutRetestNps']);
});

test('a low score leads to a second question, and is recorded even if that isn’t answered', async () => {
  const store = createStore();
  const dismissModal = jest.fn();
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <NPSModal isVisible type="MatureNps" dismissModal={dismissModal} />
      </SafeAreaProvider>
    </Provider>,
  );
  fireEvent.click(await screen.findByRole('radio', { name: '8' }));
  fireEvent.click(screen.getByRole('button', { name: 'Submit' }));
  await screen.findByText(/What changes would we need to make/);
  fireEvent.click(screen.getByRole('button', { name: /close/i }));
  await waitFor(() => expect(dismissModal).toHaveBeenCalledWith(8));
  expect(store.getState().nps).toMatchObject({ recordedMatureNps: true });
  expect(getBreadcrumbs().at(-1)).toMatchObject({
    message: 'nps_submitted',
    data: { timing: 'mature_user', nps: 8 },
  });
});
