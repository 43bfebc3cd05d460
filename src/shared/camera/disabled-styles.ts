import type { ViewStyle } from 'react-native';

/** For controls that wait while a photo is worked on. */
export const getDisabledStyles = (isDisabled: boolean): ViewStyle =>
  isDisabled ? { opacity: 0.25, pointerEvents: 'none' } : { pointerEvents: 'auto' };
