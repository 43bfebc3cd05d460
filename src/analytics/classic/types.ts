import type { Trace as CrashReportTrace } from '~/platform/crash-reports/spans';

import type { Properties } from '../properties';

export interface ClassicAnalyticsEvent {
  /** The event's name. */
  type: string;
  readonly [property: string]: string | number | boolean | null | undefined;
}

export interface AnalyticsTrace extends CrashReportTrace {
  attributes?: Readonly<Record<string, string>>;
}

/** What analytics read of a Classic member's profile. */
export interface ClassicProfile {
  username: string;
  tags?: readonly string[] | null;
  user_type?: string | null;
  sex?: string | null;
  date_of_birth?: string | null;
  results_shipped_at?: string | null;
  first_name?: string | null;
  email?: string | null;
  studies?: readonly ClassicStudy[] | null;
  plans?: readonly { start_date?: string | null }[] | null;
}

interface ClassicStudy {
  country?: string | null;
  study?: string | null;
  set_meal_type?: string | null;
  cohort?: string | null;
  start_at?: string | null;
  end_at?: string | null;
  cgm_sensor_type?: string | null;
  blood_test_type?: string | null;
}

/** A service that takes part in Classic analytics: each implements what it has a use for. */
export interface AnalyticsProvider {
  setup?(): Promise<void> | void;
  setScreenSession?(sessionId: string): void;
  setPersonProperties?(properties: Properties): void;
  setUserProfile?(profile: ClassicProfile): Promise<void>;
  resetUserProfile?(): void;
  track?(event: ClassicAnalyticsEvent): void;
  trace?(trace: AnalyticsTrace): void;
}
