import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCameraPermission } from '~/platform/camera/use-camera-permission';

/** Asks for the camera each time that the screen comes to the front, once: who closes the question has refused. */
export function useCameraPermissions() {
  const isFocused = useIsFocused();
  const { status, request } = useCameraPermission();
  const [isAsking, setIsAsking] = useState(false);
  const isKnown = status !== undefined;

  const ask = useEffectEvent(async () => {
    if (status === 'granted') return;
    setIsAsking(true);
    await request().catch(() => undefined);
    setIsAsking(false);
  });
  useEffect(() => {
    if (isFocused && isKnown) void ask();
  }, [isFocused, isKnown]);

  return { hasCameraPermission: status === 'granted', requestInProgress: isAsking || !isKnown };
}
