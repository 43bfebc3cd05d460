import { recordVendorCall } from '~/platform/vendor-calls';

// The service whose report form opens when the phone is shaken.

type Details = Readonly<Record<string, unknown>>;

const record = (operation: string, details?: Details) => recordVendorCall('bug-reports', operation, details);

export const startBugReports = (key: string) => record('start', { key });
export const setBugReportFeedbackEnabled = (enabled: boolean) =>
  record('setUserFeedbackEnabled', { enabled });
/** Goes with every later report. */
export const setBugReportMetadata = (name: string, value: string) => record('setMetadata', { name, value });
export const registerBugReportUser = (userId: string) => record('registerUser', { userId });
export const unregisterBugReportUser = () => record('unregisterUser');
export const setBugReportForm = (form: Details) => record('setReportForm', form);
export const setBugReportTheme = (theme: Details) => record('setTheme', theme);
