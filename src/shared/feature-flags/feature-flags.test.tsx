import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import type { MemberProfile } from '~/domain/test-programme/member';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { kameleeonClient } from '~/platform/feature-flags';
import { clearVendorCalls, getVendorCalls, type Vendor } from '~/platform/vendor-calls';
import * as identity from '~/shared/identity/FirebaseAuthProvider';
import { setAnalyticsReady, setKameleoonInitialised } from '~/store/slices/app';
import { setUser } from '~/store/slices/auth';
import { createStore } from '~/store/store';

import { KameleoonProvider } from './KameleoonProvider';
import { useKameleoonFlag } from './use-kameleoon-flag';

const flags = {
  scoring_diet_score: { variation: 'treatment', variables: {} },
  enable_shakebugs: { variation: 'disabled', variables: {} },
};
const flagProperties = { fk_scoring_diet_score: 'treatment', fk_enable_shakebugs: 'disabled' };

const requests: string[] = [];
const realFetch = globalThis.fetch;

function signIn(member: { username?: string; isFreemiumAnonymous?: boolean; isClassicMember?: boolean }) {
  const context = { isFreemiumMember: false, isFreemiumAnonymous: false, ...member };
  jest
    .spyOn(identity, 'useFirebaseAuthContext')
    .mockReturnValue(context as ReturnType<typeof identity.useFirebaseAuthContext>);
}

const detailsOf = (vendor: Vendor, operation: string) =>
  getVendorCalls(vendor)
    .filter((call) => call.operation === operation)
    .map((call) => call.details);

beforeAll(async () => {
  globalThis.fetch = async (input) => {
    requests.push(input instanceof Request ? input.url : String(input));
    return Response.json(flags);
  };
  await Promise.all([analyticsService.setup(), freemiumAnalyticsService.setup()]);
});
beforeEach(() => {
  clearVendorCalls();
  clearCrashReports();
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => {
  globalThis.fetch = realFetch;
});

it('returns the default until the flags have loaded, and for unknown flags', async () => {
  signIn({});
  const Flags = () =>
    [useKameleoonFlag('scoring_diet_score', 'control'), useKameleoonFlag('of_next_year', 'off')].join();
  render(<Flags />);
  screen.getByText('control,off');
  await act(async () => void (await kameleeonClient.initialize()));
  screen.getByText('treatment,off');
});

async function openApp(store = createStore()) {
  store.dispatch(setAnalyticsReady(true));
  await act(async () => {
    render(
      <Provider store={store}>
        <KameleoonProvider />
      </Provider>,
    );
  });
  expect(getVendorCalls()).toEqual([]);
  await act(async () => void store.dispatch(setKameleoonInitialised(true)));
}

it('experiments get the profile of a Classic member, and Classic analytics gets the member’s variations', async () => {
  signIn({ username: 'rosa', isClassicMember: true });
  const store = createStore();
  const plans = [{ start_date: '2025-03-05' }];
  const studies = [{ study: 'PRODUCT1', cohort: 'LL' }];
  store.dispatch(setUser({ username: 'rosa', plans, studies } as unknown as MemberProfile));
  jest
    .spyOn(kameleeonClient, 'getRemoteVisitorData')
    .mockResolvedValue({ mixpanel_cohorts: [{ mixpanel_cohort_id: 7 }, { mixpanel_cohort_id: 9 }] });
  jest.spyOn(kameleeonClient, 'getWarehouseAudiences').mockResolvedValue(['gut']);
  await openApp(store);

  const customData = detailsOf('feature-flags', 'addCustomData');
  expect(Object.fromEntries(customData.map(({ index, values }) => [index, values]))).toMatchObject({
    0: ['7', '9'],
    5: ['rosa'],
    6: [''],
    17: ['Wednesday'],
    18: ['KIV combined'],
    22: ['gut'],
  });
  expect(detailsOf('product-analytics-classic', 'registerSuperProperties')).toEqual([flagProperties]);
  expect(getVendorCalls('product-analytics-freemium')).toEqual([]);
});

it('Freemium analytics gets the variations of an anonymous user, whose details aren’t loaded', async () => {
  signIn({ username: 'ana', isFreemiumAnonymous: true });
  requests.length = 0;
  await openApp();
  expect(detailsOf('product-analytics-freemium', 'registerSuperProperties')).toEqual([flagProperties]);
  expect(detailsOf('product-analytics-freemium', 'setPeopleProperties')).toMatchObject([
    { distinctId: 'ana', properties: { user_type: 'Freemium', ...flagProperties } },
  ]);
  expect(getVendorCalls('product-analytics-classic')).toEqual([]);
  expect(requests).toEqual([]);
});

it('reports a visitor whose cohorts are missing', async () => {
  signIn({ username: 'rosa', isClassicMember: true });
  const store = createStore();
  store.dispatch(setUser({ username: 'rosa', studies: [{}] } as unknown as MemberProfile));
  jest.spyOn(kameleeonClient, 'getRemoteVisitorData').mockResolvedValue({});
  await openApp(store);
  expect(getCrashReports()).toMatchObject([
    { title: 'KameleoonProvider Error', message: 'Could not find mixpanel cohorts for visitor rosa' },
  ]);
});
