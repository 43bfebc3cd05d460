import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone scrolls nothing but what scrolls. */
export const useRiseToFocus = (_layer: RefObject<View | null>, _rise: () => void) => undefined;
