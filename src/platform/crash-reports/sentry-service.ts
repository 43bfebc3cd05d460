import { addBreadcrumb, recordReport, type FailureReport } from './reports';
import { trace } from './spans';

/** Many members have no meal plan yet, and what says so would drown the other reports. */
const isOfMissingPlan = ({ tags }: FailureReport) =>
  tags?.status === 404 && String(tags.path).includes('/recipe-service/public/plans');

/** Whatever was given up on purpose, as when a member logs out. */
export function isGivenUp(cause: unknown): boolean {
  if (typeof cause !== 'object' || cause === null) return String(cause).includes('AbortError');
  const { name, message, error, cause: innerCause } = cause as Record<string, unknown>;
  return [name, message, error, innerCause].some((part) => part !== undefined && isGivenUp(part));
}

interface Scope {
  user: { username?: string } | null;
  tags: Record<string, unknown>;
}

const scope: Scope = { user: null, tags: {} };

/** Reports errors and times traces. Callers are in the middle of an error of their own, so nothing here raises. */
export const sentryService = {
  captureException(report: FailureReport) {
    if (!isOfMissingPlan(report) && !isGivenUp(report.cause)) recordReport(report);
  },
  /** An area's reporter: it takes the cause, as `catch` hands it on. */
  reportAs: (report: Omit<FailureReport, 'cause'>) => (cause: unknown) =>
    sentryService.captureException({ ...report, cause }),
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
