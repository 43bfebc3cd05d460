import { act, fireEvent, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { control, press, readProgress, takeEvents, turnPages } from 'test/onboarding-pager';
import { openScreen } from 'test/open-screen';

import { kameleeonClient } from '~/platform/feature-flags';
import { userPreferencesEndpoints } from '~/services/user-preferences/endpoints';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { setQuizOption } from '~/store/slices/freemium-onboarding';

const FreemiumOnboardingScreen = lazyScreen(
  async () => (await import('./FreemiumOnboardingScreen')).FreemiumOnboardingScreen,
);

const setDemographics = (variation: string) =>
  jest.spyOn(kameleeonClient, 'getVariationKey').mockReturnValue(variation);

async function openIntro() {
  const { store } = await startBackend('fiona');
  await openScreen({ store, name: 'FreemiumOnboarding', screen: FreemiumOnboardingScreen });
  return store;
}

const toConsents = Array<string>(6).fill('Continue');

test('sends only the given consents, and shows them unchanged when the member goes back', async () => {
  setDemographics('disabled');
  const { dispatch } = await openIntro();
  await turnPages(...toConsents);
  const consents = ['Terms of Service', 'Privacy policy', 'Product improvement'].map(
    (name) => `${name} consent`,
  );
  const isContinueEnabled = () => control('Continue')?.getAttribute('aria-disabled') !== 'true';
  press('Product improvement consent');
  expect(isContinueEnabled()).toBe(false);
  press('Terms of Service consent');
  press('Privacy policy consent');
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  press('Product improvement consent');
  expect(isContinueEnabled()).toBe(true);
  takeEvents();

  await turnPages('Continue');
  expect(takeEvents()).toMatchObject([
    { event_name: 'Onboarding_Screen_Tapped', page_name: 'data_consent', tap_location: 'primary_cta' },
    {
      event_name: 'Data_Consent_Submitted',
      terms_and_conditions: true,
      privacy_policy: true,
      product_improvement: false,
    },
    { event_name: 'Onboarding_Flow_Viewed', page_name: 'health_goals', type: 'intro_story' },
  ]);
  const { data } = await dispatch(userPreferencesEndpoints.endpoints.getLegalConsent.initiate());
  expect(data).toEqual(['TERMS_AND_CONDITIONS', 'PRIVACY_POLICY']);

  await turnPages('Go back');
  expect(consents.map((label) => control(label)?.getAttribute('aria-checked'))).toEqual([
    'true',
    'true',
    'false',
  ]);
});

test('reports a page again when its answer changes, and stays on the last page when others are removed', async () => {
  setDemographics('enabled');
  const { dispatch } = await openIntro();
  await turnPages(...toConsents, 'Accept all');
  expect(readProgress()).toBe('8 of 15');
  takeEvents();
  const option = { event_name: 'Onboarding_Quiz_Option_Tapped', page_name: 'age_question' };
  const view = { event_name: 'Onboarding_Flow_Viewed', page_name: 'age_demographic_question' };
  for (const answer of ['20-29', '20-29', '30-39']) fireEvent.click(screen.getByText(answer));
  expect(takeEvents()).toMatchObject([option, view, option, option, view]);

  const choose = async (answer: string) => {
    fireEvent.click(screen.getByText(answer));
    await turnPages('Continue');
  };
  await turnPages('Continue');
  await choose('Female');
  await choose('TikTok');
  await choose('Improve my health');
  await turnPages('Continue', 'Continue', 'Continue');
  expect(readProgress()).toBe('15 of 15');
  setDemographics('disabled');
  act(() => void dispatch(setQuizOption({ key: 'sexDemographicQuestionOptionKey', value: 'male' })));
  expect(readProgress()).toBe('12 of 12');
  await turnPages('Go back');
  expect(readProgress()).toBe('11 of 12');
});
