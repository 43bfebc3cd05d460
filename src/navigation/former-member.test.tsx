import { NavigationContainer } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react';
import { addDays, startOfToday } from 'date-fns';
import { isDeepStrictEqual } from 'node:util';
import { useLayoutEffect } from 'react';
import { signInAs, startBackend } from 'test/backend';

import { submitMeal as submitConfirmedMeal } from '~/modules/core-loop/confirm/logging/submit-meal';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { useOpenDialog } from '~/platform/dialogs';
import { decodeTokenClaims } from '~/platform/identity/token-claims';
import { getVendorCalls } from '~/platform/vendor-calls';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { formsEndpoints } from '~/services/forms/endpoints';
import { identityBackendEndpoints } from '~/services/identity-backend/endpoints';
import { insightsEndpoints } from '~/services/insights/endpoints';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { memberDirectoryEndpoints } from '~/services/member-directory/endpoints';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { planningEndpoints } from '~/services/planning/endpoints';
import { socialGatewayEndpoints } from '~/services/social-gateway/endpoints';
import { userDietPreferencesEndpoints } from '~/services/user-diet-preferences/endpoints';
import { useStreamConnection } from '~/shared/community-chat/use-stream-connection';
import { addFavouriteFood } from '~/shared/favourites/favourite-food-thunks';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useLogout } from '~/shared/identity/use-logout';
import { submitMeal } from '~/shared/meal-logging/submit-meal';
import { reloadProfile } from '~/shared/member/member-thunks';
import { useMessage } from '~/shared/messages/use-message';
import { RootStack } from '~/shared/navigation/root-stack';
import { sendSurely } from '~/shared/outbox/outbox';
import { usePhotoUpload } from '~/shared/photo-capture/use-photo-upload';
import { useOnSelectedDateForEventKey } from '~/shared/task-screens/use-on-selected-date-for-event-key';
import { completeBloodSpotCard } from '~/shared/test-programme/blood-spot-cards';
import { addServings, initMealFromPartialDish } from '~/store/slices/core-loop-meal-logging';
import { setFood } from '~/store/slices/food';
import {
  onDateTimeSelected,
  onMealTypeSelected,
  resetMealLoggingExceptTiming,
} from '~/store/slices/meal-logging';
import { store, useAppDispatch } from '~/store/store';

import { PerMember } from './PerMember';
import { Providers } from './Providers';

jest.mock('~/platform/images/compress-photo', () => ({ compressPhoto: async (uri: string) => uri }));

const PHOTO = 'http://localhost/cms/pictures/pre-defined-meals/chicken-burrito-bowl.jpeg';
const NOW = new Date().toISOString();
const kale = { id: 'kale', name: 'Kale' };
const soup = {
  id: 'my-soup',
  name: 'My soup',
  number_of_servings: 2,
  servings: [{ id: 'kale', food: kale, quantity: '200', unit: 'g', eaten: '1.0' }],
} as never;

/** Returns what the screens of a member keep using until their requests have ended. */
function useMemberActions() {
  return {
    dispatch: useAppDispatch(),
    username: useFirebaseAuthContext().username,
    dialog: useOpenDialog(),
    ...useLogout(),
    ...useMessage(),
    ...useOnSelectedDateForEventKey(),
    chat: useStreamConnection().client,
    uploadPhoto: usePhotoUpload(),
  };
}

type MemberActions = ReturnType<typeof useMemberActions>;
let hands: MemberActions;

function MemberScreen() {
  const own = useMemberActions();
  useLayoutEffect(() => {
    hands = own;
  });
  return null;
}

const Screen = () => (
  <PerMember>
    <MemberScreen />
  </PerMember>
);

/**
 * Changes that a member can make, done as the screens do them. Each returns a promise that settles when the
 * change has ended.
 */
const writes: Record<string, (member: MemberActions) => Promise<unknown>> = {
  'something done in the test': ({ dispatch }) =>
    dispatch(submitParticipantEvent({ event_type: 'WHAT_IS_BLOOD_FAT_CONTROL_CPA' })).unwrap(),
  'a blood test with its photo': ({ dispatch }) => {
    const time = { measured_at: NOW, measured_at_tz: 'UTC', blood_spot_card_type: 120 } as const;
    const dto = { ...time, blood_test_type: 'TASSO', barcode: 'KIV-1' } as const;
    return dispatch(completeBloodSpotCard({ dto, bloodSpotImageUri: PHOTO })).unwrap();
  },
  'the start of the test': ({ onSelectedDateForEventKey }) =>
    onSelectedDateForEventKey({ key: 'SELECT_START_DATE', date: addDays(startOfToday(), 3) }),
  'a Classic meal': ({ dispatch }) => {
    dispatch(resetMealLoggingExceptTiming());
    dispatch(onMealTypeSelected('lunch'));
    dispatch(onDateTimeSelected(NOW));
    return dispatch(submitMeal({ update: false })).unwrap();
  },
  'a Freemium meal': ({ dispatch }) => {
    dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl: '', mealType: 'Lunch' }));
    dispatch(addServings({ servings: [{ id: 'kale', food: kale, quantity: '3', unit: 'g' } as never] }));
    return dispatch(submitConfirmedMeal()).unwrap();
  },
  'the photo of a meal': ({ uploadPhoto }) => uploadPhoto(PHOTO, 'camera'),
  'a recipe': ({ dispatch }) =>
    dispatch(customRecipesApi.endpoints.addFavouriteRecipe.initiate(soup)).unwrap(),
  'a favourite': ({ dispatch }) => {
    dispatch(setFood(kale as never));
    return dispatch(addFavouriteFood('kale')).unwrap();
  },
  'a post': ({ dispatch }) => {
    const createPostRequest = { group_id: 'baking', text_content: 'Soup!' };
    return dispatch(socialGatewayEndpoints.endpoints.postPost.initiate({ createPostRequest })).unwrap();
  },
  'a chat message': ({ chat }) => chat.sendMessage('spring-starters', { id: 'rosas-soup', text: 'Soup!' }),
  'a form': ({ dispatch }) => {
    const id = 'e298f175-90f4-4a92-8fe7-8c9bf74e1814';
    const userQuestionResponses = [{ id: 'often', answerNumeric: 5 }];
    const formResponse = { id, locale: 'en', startedAt: NOW, completedAt: NOW, userQuestionResponses };
    return dispatch(formsEndpoints.endpoints.saveResponse.initiate({ formResponse })).unwrap();
  },
  'a plan': ({ dispatch }) => dispatch(planningEndpoints.endpoints.generateNewPlan.initiate({})).unwrap(),
  'a diet': ({ dispatch }) =>
    dispatch(userDietPreferencesEndpoints.endpoints.updatePreferences.initiate({ diet: 'vegan' })).unwrap(),
  'a check-in': ({ dispatch }) => {
    const { confirmCheckin } = insightsEndpoints.endpoints;
    return dispatch(confirmCheckin.initiate({ id: 'rosa-checkin', committedActions: [] })).unwrap();
  },
  'a consent': ({ dispatch }) => dispatch(sendSurely('legalConsents', 'rosa', ['PRIVACY_POLICY'])),
  'a name': ({ dispatch }) =>
    dispatch(sendSurely('firstName', 'rosa', { first_name: 'Rosalie', updated_by: 'rosa' })),
  'a deleted account': async ({ dispatch, onLogout }) => {
    const accountDeletionRequestDto = { email: 'rosa@kiv.test', country_code: 'GB', is_test: false };
    const { deleteUserAccount } = identityBackendEndpoints.endpoints;
    await dispatch(deleteUserAccount.initiate({ accountDeletionRequestDto })).unwrap();
    onLogout();
  },
};

const readSender = (request: Request) => {
  const token = request.headers.get('Authorization')?.split(' ')[1];
  if (!token) return undefined;
  const { kiv_username, member } = decodeTokenClaims(token);
  return kiv_username ?? member;
};

/** Holds back all requests of this member until `letGo` is called. */
function holdRequestsOf(member: string) {
  const { promise: isLetGo, resolve } = Promise.withResolvers<void>();
  const send = globalThis.fetch;
  const held: Request[] = [];
  /** For each change that reached the backend, whether it was sent with the member's own token. */
  const arrived: string[] = [];
  let isRefused = false;
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const sender = readSender(request);
    if (!sender) return send(request);
    if (sender === member) {
      held.push(request);
      await isLetGo;
      if (isRefused) return new Response('{}', { status: 401 });
    }
    if (request.method !== 'GET') arrived.push(sender === member ? 'their own' : 'another’s');
    return send(request);
  };
  return {
    held,
    arrived,
    letGo(answer: string) {
      isRefused = answer === 'refused';
      resolve();
    },
  };
}

/** Returns the state without `subscriptions`, which are updated late. */
const readState = () =>
  JSON.parse(
    JSON.stringify(store.getState(), (key, value) => (key === 'subscriptions' ? undefined : value)),
  ) as object;

/** Waits until the state no longer changes, then returns it. */
async function comeToRest() {
  for (;;) {
    const state = readState();
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    if (isDeepStrictEqual(state, readState())) return state;
  }
}

const cases = Object.keys(writes).flatMap((write) =>
  ['answered', 'refused'].map((answer) => [write, answer]),
);

test.each(cases)("%s, %s after a log-out, doesn't affect the next member", async (write, answer) => {
  await startBackend('rosa');
  const app = (
    <Providers>
      <NavigationContainer>
        <RootStack.Navigator>
          <RootStack.Screen name="JournalScreen" component={Screen} />
        </RootStack.Navigator>
      </NavigationContainer>
    </Providers>
  );
  const { unmount } = await act(async () => render(app));
  await waitFor(() => expect(hands.username).toBe('rosa'));
  await act(() => hands.dispatch(reloadProfile()));
  await waitFor(() => expect(hands.chat.getStatus()).toBe('online'));

  const { held, arrived, letGo } = holdRequestsOf('rosa');
  const rosa = hands;
  const outcome = jest.fn();
  const { getMemberByUsername } = memberDirectoryEndpoints.endpoints;
  await act(async () => {
    void rosa.dispatch(getMemberByUsername.initiate());
    writes[write]!(rosa)
      .then(outcome, () => rosa.showToast('It failed'))
      .finally(outcome);
  });
  await waitFor(() => expect(held.some(({ method }) => method !== 'GET')).toBe(true));

  clearCrashReports();
  await act(async () => {
    rosa.onLogout();
    // This request belongs to no member, although the identity service still has the session.
    void store.dispatch(getMemberByUsername.initiate());
  });
  await waitFor(() => expect(hands.username).toBeUndefined());
  await act(() => signInAs('frank'));
  await waitFor(() => expect(hands.username).toBe('frank'));
  const { details } = await act(() => dispatchQuery(hands.dispatch, getMemberByUsername.initiate()));
  expect(details.username).toBe('frank');
  const before = await comeToRest();
  const told = getVendorCalls().length;
  // API errors are expected: the backend refuses requests without a member.
  expect(getCrashReports().filter(({ title }) => title !== 'API Error')).toEqual([]);
  clearCrashReports();
  letGo(answer);
  await waitFor(() => expect(outcome).toHaveBeenCalled());
  expect(await comeToRest()).toEqual(before);
  expect(arrived).toEqual(answer === 'answered' ? ['their own'] : []);
  expect(hands).toMatchObject({ username: 'frank', dialog: undefined });
  expect(getVendorCalls().slice(told)).toEqual([]);
  expect(getCrashReports()).toEqual([]);
  unmount();
});
