import { endWithMember } from '~/services/base/member-scope';
import { memberDirectoryEndpoints } from '~/services/member-directory/endpoints';
import type { FirstNameUpdate } from '~/services/member-directory/types';
import { userPreferencesEndpoints, type LegalConsent } from '~/services/user-preferences/endpoints';
import type { RootState } from '~/store/root-reducer';
import { letterSettled, letterWritten, selectLetter } from '~/store/slices/outbox';
import type { AppThunk } from '~/store/store';

type Dispatch = Parameters<AppThunk>[0];

const { createOrUpdateLegalConsent } = userPreferencesEndpoints.endpoints;
const { updateMemberFirstName } = memberDirectoryEndpoints.endpoints;

/**
 * Requests for answers that must reach the backend, however many attempts that takes. Each endpoint has to
 * use `settleLetter`, which removes an accepted answer from the outbox.
 */
const post = {
  legalConsents: (dispatch: Dispatch, body: LegalConsent[]) =>
    dispatch(createOrUpdateLegalConsent.initiate({ body }, { track: false })),
  firstName: (dispatch: Dispatch, firstNameUpdate: FirstNameUpdate) =>
    dispatch(updateMemberFirstName.initiate({ firstNameUpdate }, { track: false })),
};

type Subject = keyof typeof post;
type Content<Name extends Subject> = Parameters<(typeof post)[Name]>[1];

const underway = new Map<Subject, { abort: () => void }>();

/** Whether the backend has refused the content as invalid. Further attempts wouldn't help. */
const isRefusal = (error: object | undefined) =>
  error !== undefined && 'status' in error && (error.status === 400 || error.status === 422);

/**
 * Pause after the first failed attempt. Each pause is twice as long as the one before, up to
 * `LONGEST_PAUSE_MS`.
 */
const FIRST_PAUSE_MS = 4000;
const LONGEST_PAUSE_MS = 300_000;

const deliver =
  (subject: Subject, username: string, pause = FIRST_PAUSE_MS): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const letter = selectLetter(subject)(getState());
    if (letter?.username !== username) return;
    // The previous attempt may be stuck on a lost connection, or contain an older answer.
    underway.get(subject)?.abort();
    const request = post[subject](dispatch, letter.content as never);
    underway.set(subject, request);
    const { error } = await request;
    const isNewest = underway.get(subject) === request;
    if (isNewest) underway.delete(subject);
    if (!error || selectLetter(subject)(getState()) !== letter) return;
    if (isRefusal(error)) dispatch(letterSettled(subject));
    else if (isNewest) {
      const nextPause = Math.min(2 * pause, LONGEST_PAUSE_MS);
      const timer = setTimeout(() => void dispatch(deliver(subject, username, nextPause)), pause);
      dispatch(endWithMember(() => clearTimeout(timer)));
    }
  };

/** Returns the first name that the member entered, if the backend hasn't accepted it yet. */
export const selectUnsentName = (state: RootState) =>
  (selectLetter('firstName')(state)?.content as FirstNameUpdate | undefined)?.first_name;

/**
 * Sends an answer, and repeats that until the backend accepts it or refuses it as invalid. Resolves after the
 * first attempt, even if that fails.
 */
export const sendSurely =
  <Name extends Subject>(subject: Name, username: string, content: Content<Name>): AppThunk<Promise<void>> =>
  (dispatch) => {
    dispatch(letterWritten({ subject, username, content }));
    return dispatch(deliver(subject, username));
  };

/** Sends all answers of the member again that are still in the outbox. */
export const deliverOutbox =
  (username: string): AppThunk =>
  (dispatch) => {
    for (const subject of Object.keys(post) as Subject[]) void dispatch(deliver(subject, username));
  };
