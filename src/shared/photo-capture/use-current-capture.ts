import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';
import { giveUpCapture } from '~/store/slices/core-loop-meal-logging';
import { useAppDispatch } from '~/store/store';

import type { PhotoInProcess } from './camera-state';

/**
 * Returns the photo that is being processed on this screen. The capture is cancelled when the member leaves
 * the screen or calls it off.
 */
export function useCurrentCapture() {
  const dispatch = useAppDispatch();
  const [photo, setPhoto] = useState<PhotoInProcess>();
  const cancelRemoval = useRef<() => void>(undefined);

  useFocusEffect(
    useCallback(() => {
      // Cancels the removal that is scheduled below. It could remove a newer photo.
      cancelRemoval.current?.();
      setPhoto(undefined);
      return () => {
        dispatch(giveUpCapture());
        // The photo stays visible until the next screen has covered it.
        cancelRemoval.current = afterInteractions(() => setPhoto(undefined));
      };
    }, [dispatch]),
  );

  return {
    photo,
    setPhoto,
    giveUp() {
      dispatch(giveUpCapture());
      setPhoto(undefined);
    },
  };
}
