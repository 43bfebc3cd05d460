import { isRetestScanned, type TestConfiguration } from '~/domain/test-programme/retests';

import { useMemberProgramme } from '../member-programme';

/** Returns the retest whose kit the member hasn't scanned yet. */
export function useMicrobiomeRetestScanBoxCard(): TestConfiguration | undefined {
  const { events, findTests } = useMemberProgramme();
  const { nullStartDateConfig: retest } = findTests();
  return retest && !isRetestScanned(events, retest) ? retest : undefined;
}
