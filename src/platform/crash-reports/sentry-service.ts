import { addBreadcrumb, recordReport, type FailureReport } from './reports';
import { trace } from './spans';

/**
 * Whether the report is about a member who has no meal plan yet. There are so many of these that they would
 * hide the others.
 */
const isOfMissingPlan = ({ tags }: FailureReport) =>
  tags?.status === 404 && String(tags.path).includes('/recipe-service/public/plans');

/**
 * Whether the work was cancelled on purpose, for example at log-out. Looks for an `AbortError`, also in
 * nested errors.
 */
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

/**
 * Reports errors and times traces. Callers are already handling an error, so these functions must not throw.
 */
export const sentryService = {
  captureException(report: FailureReport) {
    if (!isOfMissingPlan(report) && !isGivenUp(report.cause)) recordReport(report);
  },
  /** Returns an error handler for `catch`, which adds the error to this report. */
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
