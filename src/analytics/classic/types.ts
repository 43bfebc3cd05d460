import type { MemberProfile } from '~/domain/test-programme/member';
import type { Trace as CrashReportTrace } from '~/platform/crash-reports/spans';

import type { Properties } from '../properties';

export interface ClassicAnalyticsEvent {
  /** The event's name. */
  type: string;
  readonly [property: string]: string | number | boolean | readonly string[] | null | undefined;
}

export interface AnalyticsTrace extends CrashReportTrace {
  attributes?: Readonly<Record<string, string>>;
}

/** A service that receives Classic analytics. Each one implements only the methods that it needs. */
export interface AnalyticsProvider {
  setup?(): Promise<void> | void;
  setScreenSession?(sessionId: string): void;
  setPersonProperties?(properties: Properties): void;
  setUserProfile?(profile: MemberProfile): Promise<void>;
  resetUserProfile?(): void;
  track?(event: ClassicAnalyticsEvent): void;
  trace?(trace: AnalyticsTrace): void;
}
