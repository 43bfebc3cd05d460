import type { ViewStyle } from 'react-native';

/** Styles for controls that can't be used while a photo is processed. */
export const getDisabledStyles = (isDisabled: boolean): ViewStyle =>
  isDisabled ? { opacity: 0.25, pointerEvents: 'none' } : { pointerEvents: 'auto' };
