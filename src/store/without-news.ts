import { isRejected, SHOULD_AUTOBATCH, type Middleware, type UnknownAction } from '@reduxjs/toolkit';

/**
 * Whether the action changes nothing on screen: a request for cached data, an unsubscribed query, or a
 * service client that joins.
 */
const changesNothingOnScreen = (action: UnknownAction) =>
  (isRejected(action) && action.meta.condition) ||
  action.type.endsWith('/unsubscribeQueryResult') ||
  action.type.endsWith('/middlewareRegistered');

/**
 * Batches these actions. Otherwise, dozens of them would re-run all selectors while the first screen slides
 * in.
 */
export const batchInvisibleActions: Middleware = () => (next) => (action) =>
  next(
    changesNothingOnScreen(action as UnknownAction)
      ? {
          ...(action as UnknownAction),
          meta: { ...(action as { meta?: object }).meta, [SHOULD_AUTOBATCH]: true },
        }
      : action,
  );
