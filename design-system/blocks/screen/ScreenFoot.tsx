import { createContext, use, useEffect } from 'react';
import { View, type ViewProps } from 'react-native';

/** Hears how high the controls at the foot of a screen are. */
export const FootContext = createContext<(height: number) => void>(() => undefined);

/** Holds the controls at the foot of a screen, which messages leave free. */
export function ScreenFoot(props: ViewProps) {
  const report = use(FootContext);
  useEffect(() => () => report(0), [report]);
  return <View {...props} onLayout={({ nativeEvent }) => report(nativeEvent.layout.height)} />;
}
