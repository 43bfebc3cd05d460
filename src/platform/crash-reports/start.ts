import { recordVendorCall } from '~/platform/vendor-calls';

import { setSampleRates } from './reports';

export interface CrashReportOptions {
  enabled: boolean;
  dsn: string;
  environment: 'alpha' | 'stage' | 'production';
  release: string;
  dist?: string;
  debug: boolean;
  enableAutoSessionTracking: boolean;
  enableAppHangTracking: boolean;
  sendDefaultPii: boolean;
  /** This and the next three rates are shares from 0 to 1. */
  sampleRate: number;
  tracesSampleRate: number;
  replaysSessionSampleRate: number;
  replaysOnErrorSampleRate: number;
  replayMasks: readonly ('text' | 'images' | 'vectors')[];
  /** Requests to these hosts include the id of the trace. */
  tracePropagationTargets: readonly string[];
  /** Whether to trace all requests automatically. */
  traceRequests: boolean;
}

export function startCrashReports(options: CrashReportOptions) {
  setSampleRates({ errors: options.sampleRate, traces: options.tracesSampleRate });
  recordVendorCall('crash-reports', 'start', { ...options });
}
