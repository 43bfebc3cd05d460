import type { ViewProps } from 'react-native';

/**
 * A row tells its size a moment after it was laid out. If the list has got shorter by then, all that it has for the row
 * is an error, which would end the app on a phone.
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
