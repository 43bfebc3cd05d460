import { addBreadcrumb, recordReport, type CaptureOptions, type CaptureRecord } from './reports';
import { trace } from './spans';

// Reports of a meal plan that does not exist yet are expected and would drown the others.
const IGNORED = /\/recipe-service\/public\/plans.*? - Not Found/;

interface Scope {
  user: { username?: string } | null;
  tags: Record<string, unknown>;
}

const scope: Scope = { user: null, tags: {} };

/** Reports errors and times traces. Callers are in the middle of an error of their own, so nothing here raises. */
export const sentryService = {
  captureException(record: CaptureRecord, options?: CaptureOptions) {
    if (IGNORED.test(`${record.title} ${record.message ?? ''}`)) return;
    recordReport(record, options);
  },
  captureMessage(message: string) {
    recordReport({ title: message });
  },
  addBreadcrumb,
  trace,
  setUser(user: Scope['user']) {
    scope.user = user;
  },
  setTags(tags: Record<string, unknown>) {
    Object.assign(scope.tags, tags);
  },
  removeTag(name: string) {
    delete scope.tags[name];
  },
  getScope: (): Readonly<Scope> => scope,
};
