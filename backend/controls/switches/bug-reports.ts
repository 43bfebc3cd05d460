import { bugReports } from '../../kept/bug-reports.ts';
import { createSwitch } from '../switch.ts';

const SHOWN = 10;

/** Nothing to change: it shows the latest reports. */
export const bugReportSwitch = createSwitch({
  fields: {},
  examples: [],
  apply: () => undefined,
  state: ({ database }) => ({
    bugReports: bugReports(database)
      .all({}, { by: 'receivedAt', isNewestFirst: true, limit: SHOWN })
      .map(({ pictures, ...report }) => ({ ...report, pictures: pictures.length })),
  }),
});
