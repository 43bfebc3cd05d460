import type { Dispatch } from '@reduxjs/toolkit';

import { addAnalyticsEvent } from '~/store/slices/dev';
import { isNotProdBuild } from '~/utils/build-info';

import type { Properties } from '../properties';

let dispatch: Dispatch | undefined;

/** The store hands itself over, since analytics lie below it. */
export function keepEventLogIn(store: { dispatch: Dispatch }) {
  dispatch = store.dispatch;
}

/** Shows an event on the developer screens. */
export function captureAnalyticsEvent(name: string, properties: Properties) {
  if (!isNotProdBuild()) return;
  dispatch?.(addAnalyticsEvent({ name, timestamp: new Date().toISOString(), properties }));
}
