import { bugReports } from '../../kept/bug-reports.ts';
import { createSwitch } from '../switch.ts';

const SHOWN = 10;

/** Shows the latest bug reports on `/dev`. There is nothing to change. */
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
