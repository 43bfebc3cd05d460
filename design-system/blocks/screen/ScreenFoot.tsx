import { createContext, use, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/** Hears how high the controls at the foot of a screen are. */
export const FootContext = createContext<(height: number) => void>(() => undefined);

/** Holds the controls at the foot of a screen, which messages leave free. */
export function ScreenFoot(props: ViewProps) {
  const report = use(FootContext);
  const height = useRef(0);
  // A page that comes into view speaks for the screen only then.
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
