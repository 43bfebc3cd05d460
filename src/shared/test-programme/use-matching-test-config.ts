import { isSameDay } from 'date-fns';

import type { TestConfiguration } from '~/domain/test-programme/retests';
import { useGetLatestTestConfigQuery } from '~/services/testing-cycle/endpoints';

import { useParticipantEvents } from './use-participant-events';

/** Returns the retest for which the member did the task on that day. */
export function useGetMatchingTestConfigForEvent(
  key: string | undefined,
  date: Date,
): { matchingTestConfig?: TestConfiguration; isLoading: boolean } {
  const { data, isLoading } = useGetLatestTestConfigQuery();
  const { completedEvents } = useParticipantEvents();
  const event = completedEvents.find(
    ({ event_type, measured_at }) => event_type === key && isSameDay(measured_at, date),
  );
  const matchingTestConfig = data?.test_configurations.find(
    ({ test_config_id }) => test_config_id === event?.test_configuration_id,
  );
  return { matchingTestConfig, isLoading };
}
