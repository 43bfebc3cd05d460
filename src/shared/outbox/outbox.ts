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
 * What members give once and the backend must get, however many attempts that takes. The endpoint settles its
 * letters by `settleLetter`.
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

/** An answer that says what is wrong with the content: no further attempt will help. */
const isRefusal = (error: object | undefined) =>
  error !== undefined && 'status' in error && (error.status === 400 || error.status === 422);

/** Between attempts; each pause is twice as long as the one before. */
const FIRST_PAUSE_MS = 4000;
const LONGEST_PAUSE_MS = 300_000;

const deliver =
  (subject: Subject, username: string, pause = FIRST_PAUSE_MS): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const letter = selectLetter(subject)(getState());
    if (letter?.username !== username) return;
    // The attempt before may hang on a connection that is gone, or carry an older answer.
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

/** The first name that the member gave and the backend hasn’t accepted yet. */
export const selectUnsentName = (state: RootState) =>
  (selectLetter('firstName')(state)?.content as FirstNameUpdate | undefined)?.first_name;

/** Sends it, again and again until it is accepted. Settles with the first attempt, whatever came of it. */
export const sendSurely =
  <Name extends Subject>(subject: Name, username: string, content: Content<Name>): AppThunk<Promise<void>> =>
  (dispatch) => {
    dispatch(letterWritten({ subject, username, content }));
    return dispatch(deliver(subject, username));
  };

/** Tries all again that still waits. */
export const deliverOutbox =
  (username: string): AppThunk =>
  (dispatch) => {
    for (const subject of Object.keys(post) as Subject[]) void dispatch(deliver(subject, username));
  };
