import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { createScreenViewedEvent } from './app-events';
import { freemiumAnalyticsService } from './freemium-analytics-service';
import type { Properties } from '../properties';

/**
 * Reports a view of the screen once it is in focus and `waiting` is false. Coming back to the screen doesn't
 * count again.
 */
export function useTrackFreemiumAppScreenView(
  name: string | undefined,
  extra?: Properties,
  waiting = false,
  disabled = false,
) {
  const sentName = useRef<string>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (waiting || disabled || !name || name === sentName.current) return;
      sentName.current = name;
      freemiumAnalyticsService.track(createScreenViewedEvent(name, extra));
    }, [name, extra, waiting, disabled]),
  );
}
