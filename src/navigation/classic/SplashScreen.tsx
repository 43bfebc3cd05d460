import splashLogo from 'assets/images/splash/splash-logo.png';
import { DSColors } from 'design-system';
import { useEffect, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { startInteraction } from '~/platform/deferred-work';

/** Shows the logo like the phone's splash screen, in the middle of the space that `children` leave free. */
export function SplashScreen({ children }: { children?: ReactNode }) {
  // Delays less urgent work, which would make the splash screen last longer.
  useEffect(startInteraction, []);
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
