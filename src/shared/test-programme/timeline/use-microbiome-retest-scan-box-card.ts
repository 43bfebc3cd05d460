import { isRetestScanned } from '~/domain/test-programme/retests';

import { useParticipantEvents } from '../use-participant-events';
import { useTestConfig } from '../use-test-config';

/** Whether a retest kit waits for the member to scan it. */
export function useMicrobiomeRetestScanBoxCard(date: Date): boolean {
  const { completedEvents } = useParticipantEvents();
  const { nullStartDateConfig } = useTestConfig(date);
  return nullStartDateConfig !== undefined && !isRetestScanned(completedEvents, nullStartDateConfig);
}
