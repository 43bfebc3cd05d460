import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';
import { giveUpCapture } from '~/store/slices/core-loop-meal-logging';
import { useAppDispatch } from '~/store/store';

import type { PhotoInProcess } from './camera-state';

/** The photo that is in process on this screen. Whoever leaves the screen, or cancels, gives the capture up. */
export function useCurrentCapture() {
  const dispatch = useAppDispatch();
  const [photo, setPhoto] = useState<PhotoInProcess>();
  const keepPhoto = useRef<() => void>(undefined);

  useFocusEffect(
    useCallback(() => {
      // Whoever is back by then may have taken another one.
      keepPhoto.current?.();
      setPhoto(undefined);
      return () => {
        dispatch(giveUpCapture());
        // The photo shows until the next screen has slid over it.
        keepPhoto.current = afterInteractions(() => setPhoto(undefined));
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
