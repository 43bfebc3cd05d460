import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { createScreenViewedEvent } from './app-events';
import { freemiumAnalyticsService } from './freemium-analytics-service';
import type { Properties } from '../properties';

/** Tells once that a screen was viewed: when it is first in focus and no longer `waiting` for its data. */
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
