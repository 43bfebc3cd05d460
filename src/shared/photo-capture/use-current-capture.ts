import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';

import type { PhotoInProcess } from './camera-state';
import { useMealStreaming } from './use-meal-streaming';

/**
 * The one photo that the member is waiting for, until its meal has a title. It is given up when they cancel it or
 * leave the screen, and whatever comes of a photo that was given up is dropped.
 */
export function useCurrentCapture() {
  const { streamHandler, cleanUpEventSource } = useMealStreaming();
  const [photo, setPhoto] = useState<PhotoInProcess>();
  const current = useRef<symbol>(undefined);

  const stopWaiting = useCallback(() => {
    if (current.current) cleanUpEventSource();
    current.current = undefined;
  }, [cleanUpEventSource]);

  useFocusEffect(
    useCallback(
      () => () => {
        stopWaiting();
        // The photo shows until the next screen has slid over it.
        afterInteractions(() => setPhoto(undefined));
      },
      [stopWaiting],
    ),
  );

  return {
    photo,
    setPhoto,
    streamHandler,
    giveUp() {
      stopWaiting();
      setPhoto(undefined);
    },
    /** Gives up any earlier one. Returns what tells whether this one still counts. */
    start() {
      cleanUpEventSource();
      const own = Symbol('capture');
      current.current = own;
      return () => current.current === own;
    },
    /** From here on its stream belongs to the meal, no longer to this screen. */
    finish() {
      current.current = undefined;
    },
  };
}
