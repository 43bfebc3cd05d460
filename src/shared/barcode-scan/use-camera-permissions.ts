import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCameraPermission } from '~/platform/camera/use-camera-permission';

/**
 * Asks for the camera permission when the screen comes into view, but only once each time. Closing the
 * question counts as a refusal.
 */
export function useCameraPermissions() {
  const isFocused = useIsFocused();
  const { status, request } = useCameraPermission();
  const [hasAnswered, setHasAnswered] = useState(false);
  const isKnown = status !== undefined;
  const hasCameraPermission = status === 'granted';

  const ask = useEffectEvent(() => (hasCameraPermission ? Promise.resolve() : request()));
  useEffect(() => {
    if (!isFocused || !isKnown) return undefined;
    let isOver = false;
    const end = () => {
      if (!isOver) setHasAnswered(true);
    };
    ask().then(end, end);
    return () => {
      isOver = true;
      setHasAnswered(false);
    };
  }, [isFocused, isKnown]);

  return {
    hasCameraPermission,
    isCameraMissing: status === 'missing',
    requestInProgress: !hasCameraPermission && !hasAnswered,
  };
}
