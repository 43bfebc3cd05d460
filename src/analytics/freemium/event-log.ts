import type { Dispatch } from '@reduxjs/toolkit';

import { addAnalyticsEvent } from '~/store/slices/dev';
import { isNotProdBuild } from '~/utils/build-info';

import type { Properties } from '../properties';

let dispatch: Dispatch | undefined;

/**
 * Connects the event log with the store. The store calls this, because importing it here would be a circular
 * import.
 */
export function connectEventLog(store: { dispatch: Dispatch }) {
  dispatch = store.dispatch;
}

/** Adds an event to the developers' analytics panel. Does nothing in production builds. */
export function captureAnalyticsEvent(name: string, properties: Properties) {
  if (!isNotProdBuild()) return;
  dispatch?.(addAnalyticsEvent({ name, timestamp: new Date().toISOString(), properties }));
}
