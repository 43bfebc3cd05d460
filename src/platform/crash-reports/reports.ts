// Stands in for the crash-report service. Nothing is sent: the latest reports and breadcrumbs are kept in
// memory, for tests.

export interface FailureReport {
  /** Names the area in which the error occurred, such as "Journal Error". */
  title: string;
  message?: string;
  cause?: unknown;
  tags?: Record<string, string | number | undefined>;
  extra?: Record<string, unknown>;
  fingerprint?: string[];
}

export interface Breadcrumb {
  category: string;
  message: string;
  level: 'debug' | 'info' | 'warning' | 'error';
  data?: unknown;
}

export interface CrashReport extends FailureReport {
  time: string;
}

export interface SampleRates {
  /** Share of errors that are reported, from 0 to 1. */
  errors: number;
  traces: number;
}

const KEPT = 100;

let rates: SampleRates = { errors: 1, traces: 1 };

export function setSampleRates(next: SampleRates) {
  rates = next;
}

export const isSampled = (kind: keyof SampleRates) => Math.random() < rates[kind];

const reports: CrashReport[] = [];
const breadcrumbs: Breadcrumb[] = [];

function keep<T>(list: T[], entry: T) {
  if (list.length >= KEPT) list.shift();
  list.push(entry);
}

export function recordReport(report: FailureReport) {
  if (!isSampled('errors')) return;
  keep(reports, { ...report, time: new Date().toISOString() });
}

export function addBreadcrumb(breadcrumb: Breadcrumb) {
  keep(breadcrumbs, breadcrumb);
}

export const getCrashReports = (): readonly CrashReport[] => reports;
export const getBreadcrumbs = (): readonly Breadcrumb[] => breadcrumbs;

export function clearCrashReports() {
  reports.length = 0;
  breadcrumbs.length = 0;
}
