import splashLogo from 'assets/images/splash/splash-logo.png';
import { DSColors } from 'design-system';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

/** The logo, as the phone showed it before the app had started, in the middle of what else is given leaves free. */
export function SplashScreen({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.screen}>
      <Image source={splashLogo} resizeMode="contain" style={styles.logo} accessible={false} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { height: 112, marginVertical: 'auto', width: 160 },
  screen: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    flex: 1,
  },
});
