import splashLogo from 'assets/images/splash/splash-logo.png';
import { DSButton, DSGrid, DSScreen, DSText, TextLink } from 'design-system';
import { Image, StyleSheet, View } from 'react-native';

import '~/translations/en/auth';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { useAppNavigation } from '~/utils/navigation';

import { onPressKivLink } from '../kiv-website';

export function LaunchClassicContent() {
  const navigation = useAppNavigation();
  return (
    <>
      <DSScreen
        scrollDisabled
        backgroundColor="surfaceBrandPrimary"
        stickyFooter={
          <View style={styles.footer}>
            <DSText typography="p3Regular" textAlign="center">
              <TaggedText
                text="welcome.description"
                elements={{ highlight: <TextLink typography="p3Regular" onPress={onPressKivLink} /> }}
              />
            </DSText>
            <DSButton
              variant="secondary"
              size="xl"
              text={t('welcome.login')}
              testID="button-login"
              onPress={() => navigation.push('Login')}
            />
          </View>
        }
      />
      {/* Centres the logo on the whole screen, where the splash screen showed it. */}
      <View style={styles.middle}>
        <Image
          source={splashLogo}
          resizeMode="contain"
          style={styles.logo}
          accessibilityLabel={t('welcome.logo-label')}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  footer: { gap: DSGrid[16] },
  logo: { height: 112, width: 160 },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
