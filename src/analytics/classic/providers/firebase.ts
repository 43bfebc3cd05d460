import { logScreenView, startPerformanceTrace, type PerformanceTrace } from '~/platform/usage-metrics';
import { ManifestRevisionId } from '~/utils/build-info';

import type { AnalyticsProvider, AnalyticsTrace } from '../types';

const runningTraces = new Map<string, PerformanceTrace>();
let user: string | undefined;

function putAttributes(trace: PerformanceTrace, attributes: AnalyticsTrace['attributes'] = {}) {
  for (const [name, value] of Object.entries(attributes)) trace.putAttribute(name, value);
}

/** Reports screen views, and how long traces take. */
export const firebaseService = {
  async setUserProfile({ username }) {
    user = username;
  },
  resetUserProfile() {
    user = undefined;
  },
  track({ type, name }) {
    if (type !== 'view-screen') return;
    const screen = String(name);
    logScreenView({ screen_name: screen, screen_class: screen });
  },
  trace({ name, status, attributes }) {
    if (status === 'start') {
      const trace = startPerformanceTrace(name);
      putAttributes(trace, { manifestVersion: ManifestRevisionId, ...(user && { user }), ...attributes });
      runningTraces.set(name, trace);
      return;
    }
    const trace = runningTraces.get(name);
    if (!trace) return;
    putAttributes(trace, attributes);
    trace.stop();
    runningTraces.delete(name);
  },
} satisfies AnalyticsProvider;
