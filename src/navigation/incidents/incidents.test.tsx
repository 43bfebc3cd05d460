import { render, screen } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { findIncident } from './find-incident';
import { IncidentBanner } from './IncidentBanner';

const incidentFor = (id: string, component: string) => ({
  id,
  name: 'Meals are slow',
  last_update_at: '2026-01-01T00:00:00Z',
  last_update_message: 'We are on it.',
  affected_components: [{ id: 'another' }, { id: component }],
});

test.each([
  ['FREE', false, 'free'],
  ['CLASSIC', false, 'classic'],
  [undefined, false, 'classic'],
  ['FREE', true, 'free-test'],
  [undefined, true, 'classic-test'],
] as const)('edition %s (test build: %s) gets the incident %s', (experience, isTestBuild, expected) => {
  const incidents = [
    incidentFor('free', '01J7GVV6S0DMQ9Z24T2V4WM29M'),
    incidentFor('classic', '01J7GVV6S0XCTQ36EC1VP9KHFH'),
    incidentFor('free-test', '01JKTR9WVN4M619SDWB2FR2WYR'),
    incidentFor('classic-test', '01JKZHSPG2PTQ0RY60NBAFC3HY'),
  ];
  expect(findIncident(incidents, experience, isTestBuild)?.id).toBe(expected);
});

it('leaves out the time if it is invalid', () => {
  const incident = { ...incidentFor('free', ''), last_update_at: 'just now' };
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <IncidentBanner incident={incident} onDismiss={() => undefined} onHeight={() => undefined} />
    </SafeAreaProvider>,
  );
  screen.getByText('We are on it.');
});
