import { recordVendorCall } from '~/platform/vendor-calls';

type Details = Readonly<Record<string, unknown>>;

const record = (operation: string, details?: Details) => recordVendorCall('bug-reports', operation, details);

/** The service whose report form opens when the phone is shaken. */
export const bugReports = {
  start: (key: string) => record('start', { key }),
  setUserFeedbackEnabled: (enabled: boolean) => record('setUserFeedbackEnabled', { enabled }),
  setMetadata: (name: string, value: string) => record('setMetadata', { name, value }),
  registerUser: (userId: string) => record('registerUser', { userId }),
  unregisterUser: () => record('unregisterUser'),
  setReportForm: (form: Details) => record('setReportForm', form),
  setTheme: (theme: Details) => record('setTheme', theme),
};
