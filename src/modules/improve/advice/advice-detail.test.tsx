import { fireEvent, screen, waitFor } from '@testing-library/react';
import { subWeeks } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { insightsEndpoints } from '~/services/insights/endpoints';
import { getLocalDateFromDate } from '~/utils/dates';
import { navigationRef } from '~/utils/navigation';

import { AdviceDetailScreen } from '../screens';

test('the details of a measure show its value and the foods behind it', async () => {
  const { store, control } = await startBackend('rosa');
  const month = {
    from: getLocalDateFromDate(subWeeks(new Date(), 4)),
    to: getLocalDateFromDate(new Date()),
  };
  const all = await store.dispatch(insightsEndpoints.endpoints.getAdvice.initiate(month)).unwrap();
  const processed = all.find(({ type }) => type === 'UPF')!;
  const sources = processed.sources.slice(0, 6).map((source, index) => ({
    ...source,
    impact_contribution: [12.34, 0.11, 0.1, 5, 4, 3][index],
  }));
  const advice = {
    ...processed,
    insight_breakdown: { ...processed.insight_breakdown, actual_value: 0.9 },
    sources,
  };
  await control({ fault: '500', path: '/foods/bulk', times: 1 });
  await openScreen({
    store,
    name: 'AdviceDetail',
    screen: AdviceDetailScreen,
    params: { advice, reportDate: month },
    leadsTo: ['ImproveFoodSourcesDetail'],
  });

  await screen.findByText('90% of your total logged energy intake came from ultra-processed foods');
  screen.getByText('Limit your intake to 15%');
  await screen.findByText('Eating less processed food');
  fireEvent.click(await screen.findByText('Try again'));
  const parts = (await screen.findAllByText(/of total energy intake$/)).map((part) => part.textContent);
  expect(parts.map((part) => part.split('%')[0])).toEqual(['12.3', '0.1', '<0.1', '5.0', '4.0']);

  fireEvent.click(screen.getByText('See all sources'));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ adviceType: 'UPF', sources }),
  );
});
