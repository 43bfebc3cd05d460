import type { UnknownAction } from '@reduxjs/toolkit';

import { letterSettled, selectLetter, type OutboxState } from '~/store/slices/outbox';

interface StartedRequest {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => unknown;
  queryFulfilled: Promise<unknown>;
}

/**
 * For `onQueryStarted` of an endpoint that sends letters from the outbox. After a success, removes the letter
 * that was in the outbox when the request started. A newer letter stays.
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
