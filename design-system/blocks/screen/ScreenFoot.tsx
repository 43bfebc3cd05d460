import { createContext, use, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * Function to call with the height of the controls at the bottom of a screen, so that messages don't cover
 * them.
 */
export const FootContext = createContext<(height: number) => void>(() => undefined);

/** Contains the controls at the bottom of a screen. Messages are shown above them. */
export function ScreenFoot(props: ViewProps) {
  const report = use(FootContext);
  const height = useRef(0);
  // A page of a carousel gets the `report` of the screen only when it comes into view.
  useEffect(() => {
    report(height.current);
    return () => report(0);
  }, [report]);
  return (
    <View
      {...props}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        report(height.current);
      }}
    />
  );
}
