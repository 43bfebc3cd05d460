import type { UnknownAction } from '@reduxjs/toolkit';

import { letterSettled, selectLetter, type OutboxState } from '~/store/slices/outbox';

interface StartedRequest {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => unknown;
  queryFulfilled: Promise<unknown>;
}

/**
 * For the `onQueryStarted` of an endpoint that letters of the outbox go to. A success settles the letter that
 * waited when the request began: that very one or an older answer, but never one written since.
 */
export const settleLetter =
  (subject: string) =>
  async (_argument: unknown, { dispatch, getState, queryFulfilled }: StartedRequest) => {
    const readLetter = () => selectLetter(subject)(getState() as { outbox: OutboxState });
    const letter = readLetter();
    const isAccepted = await queryFulfilled.then(
      () => true,
      () => false,
    );
    if (isAccepted && letter && readLetter() === letter) dispatch(letterSettled(subject));
  };
