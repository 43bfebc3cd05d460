import { DSColors } from 'design-system';
import { createContext, useContext, useState, type ReactNode } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

const ScreenHeightContext = createContext(0);

/** Returns the height of the app's root view. Story pages adapt to it. */
export const useActualHeight = () => useContext(ScreenHeightContext);

export function ScreenHeightProvider({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(Dimensions.get('window').height);
  return (
    <ScreenHeightContext.Provider value={height}>
      <View style={styles.root} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </ScreenHeightContext.Provider>
  );
}

const styles = StyleSheet.create({ root: { backgroundColor: DSColors.surfaceSecondary, flex: 1 } });
