import { isRetestScanned, type TestConfiguration } from '~/domain/test-programme/retests';

import { useMemberProgramme } from '../member-programme';

/** The retest whose kit waits for the member to scan it. */
export function useMicrobiomeRetestScanBoxCard(): TestConfiguration | undefined {
  const { events, findTests } = useMemberProgramme();
  const { nullStartDateConfig: retest } = findTests();
  return retest && !isRetestScanned(events, retest) ? retest : undefined;
}
