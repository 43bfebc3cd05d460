import type { ViewProps } from 'react-native';

/**
 * Returns an `onLayout` handler that ignores the size of a row that is no longer in the list. The list throws
 * an error for such a size, which would crash the app on phones.
 */
export const ignoreLateSize =
  (tellSize: ViewProps['onLayout']): ViewProps['onLayout'] =>
  (event) => {
    try {
      tellSize?.(event);
    } catch (error) {
      if (!String(error).includes('index out of bounds')) throw error;
    }
  };
