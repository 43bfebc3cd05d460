import { isRejected, SHOULD_AUTOBATCH, type Middleware, type UnknownAction } from '@reduxjs/toolkit';

/** Screens ask for what is there already, and stop asking, and services join: none changes what any of them shows. */
const isWithoutNews = (action: UnknownAction) =>
  (isRejected(action) && action.meta.condition) ||
  action.type.endsWith('/unsubscribeQueryResult') ||
  action.type.endsWith('/middlewareRegistered');

/** Otherwise each of dozens of such actions has every selector run again while the first screen slides in. */
export const letNoNewsWait: Middleware = () => (next) => (action) =>
  next(
    isWithoutNews(action as UnknownAction)
      ? {
          ...(action as UnknownAction),
          meta: { ...(action as { meta?: object }).meta, [SHOULD_AUTOBATCH]: true },
        }
      : action,
  );
