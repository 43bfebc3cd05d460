import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { type ProgramCompletionType } from '~/shared/programs/program-types';
import { selectProgramBaseAnalyticsData } from '~/store/slices/program';

interface Completion {
  completion_type: ProgramCompletionType;
  unlocked_title?: string;
  current_level: number;
  next_level: number;
}

/** Tracks that the celebration is shown. Returns a function that tracks taps on its buttons. */
export function useCompletionEvents({
  completion_type,
  unlocked_title,
  current_level,
  next_level,
}: Completion) {
  const base = useSelector(selectProgramBaseAnalyticsData);
  useEffect(() => {
    analyticsService.track({
      type: 'program_completion_screen_viewed',
      completion_type,
      unlocked_title,
      current_level,
      next_level,
      ...base,
    });
  }, [completion_type, unlocked_title, current_level, next_level, base]);

  return (tap_location: 'primary_cta' | 'secondary_cta', cta_title: string) =>
    analyticsService.track({
      type: 'program_completion_screen_tapped',
      unlocked_title,
      tap_location,
      cta_title,
      current_level,
      next_level,
      ...base,
    });
}
