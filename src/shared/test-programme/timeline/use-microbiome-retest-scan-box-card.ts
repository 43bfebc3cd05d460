import { isRetestScanned } from '~/domain/test-programme/retests';

import { useMemberProgramme } from '../member-programme';

/** Whether a retest kit waits for the member to scan it. */
export function useMicrobiomeRetestScanBoxCard(): boolean {
  const { events, findTests } = useMemberProgramme();
  const { nullStartDateConfig } = findTests();
  return nullStartDateConfig !== undefined && !isRetestScanned(events, nullStartDateConfig);
}
