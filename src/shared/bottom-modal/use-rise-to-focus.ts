import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing: phones don't scroll the sheet out of place. */
export const useRiseToFocus = (_layer: RefObject<View | null>, _rise: () => void) => undefined;
