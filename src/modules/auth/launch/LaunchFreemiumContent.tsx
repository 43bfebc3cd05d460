import welcome from 'assets/images/launch/welcome.webp';
import {
  DSButton,
  DSColorPalette,
  DSColors,
  DSGrid,
  DSIcon,
  DSScreen,
  DSText,
  TextLink,
  Touchable,
} from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getAppProperties } from '~/analytics/freemium/app-properties';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { createFreemiumUnIdentifiedUserProperties } from '~/analytics/freemium/user-properties';
import '~/translations/en/auth';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { openUrlInDefaultBrowser } from '~/shared/browser/open-url';
import { ExternalUrls } from '~/utils/external-urls';
import { useAppNavigation } from '~/utils/navigation';

import { useAnonymousStart } from './use-anonymous-start';
import { createWelcomeScreenTappedEvent } from './welcome-event';

const trackTap = (location: string, title: string) =>
  freemiumAnalyticsService.track(createWelcomeScreenTappedEvent(location, title));

async function setUpAnalytics() {
  await freemiumAnalyticsService.setup();
  freemiumAnalyticsService.setSessionSuperProperties(getAppProperties());
  freemiumAnalyticsService.setUserProperties(createFreemiumUnIdentifiedUserProperties());
}

function LogInControl() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const title = t('freemium-welcome-screen.cta-login');
  return (
    <View style={[styles.topRow, { paddingTop: top + DSGrid[12] }]}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={title}
        testID="button-login"
        style={styles.logIn}
        onPress={() => {
          trackTap('secondary_cta', title);
          navigation.navigate('Login');
        }}
      >
        <DSIcon name="ProfileSimple" size="s" />
        <DSText typography="p3Regular" maxFontSizeMultiplier={1.2}>
          {title}
        </DSText>
      </Touchable>
    </View>
  );
}

function LegalText() {
  const link = (url: string) => (
    <TextLink typography="p4Regular" onPress={() => void openUrlInDefaultBrowser(url)} />
  );
  return (
    <DSText typography="p4Regular" color="textSecondary" textAlign="center">
      <TaggedText
        text="freemium-welcome-screen.text-1"
        elements={{ highlight: link(ExternalUrls.FreemiumTerms) }}
      />
      <TaggedText
        text="freemium-welcome-screen.text-2"
        elements={{ highlight: link(ExternalUrls.PrivacyPolicy) }}
      />
    </DSText>
  );
}

export function LaunchFreemiumContent() {
  const startForFree = useAnonymousStart();
  useTrackFreemiumAppScreenView('FreemiumWelcome');
  useEffect(() => void setUpAnalytics(), []);

  const startTitle = t('freemium-welcome-screen.cta-start');
  return (
    <LinearGradient colors={background} style={styles.ground}>
      <DSScreen
        scrollDisabled
        backgroundColor="transparent"
        overlayHeader={<LogInControl />}
        enableOverlayHeaderShadow={false}
        stickyFooter={
          <View style={styles.footer}>
            <DSButton
              variant="secondary"
              size="xl"
              text={startTitle}
              testID="button-start-for-free"
              onPress={() => {
                trackTap('primary_cta', startTitle);
                return startForFree();
              }}
            />
            <LegalText />
          </View>
        }
      >
        <View style={styles.body}>
          <Image source={welcome} resizeMode="contain" style={styles.picture} accessible={false} />
          <DSText
            typography="nantesH4Light"
            textAlign="center"
            allowFontScaling={false}
            accessibilityRole="header"
          >
            <TaggedText
              text="freemium-welcome-screen.title"
              elements={{ italic: <DSText typography="nantesH4Light" isItalic allowFontScaling={false} /> }}
            />
          </DSText>
        </View>
      </DSScreen>
    </LinearGradient>
  );
}

const background = [DSColorPalette.decorative.cream[100], DSColors.surfaceSecondary];

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    flex: 1,
    gap: DSGrid[24],
    justifyContent: 'center',
    paddingBottom: DSGrid[24],
    paddingTop: DSGrid[72],
  },
  footer: { gap: DSGrid[12] },
  ground: { flex: 1 },
  logIn: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: 1000,
    flexDirection: 'row',
    gap: DSGrid[6],
    minHeight: 44,
    paddingHorizontal: DSGrid[16],
  },
  // Shrinks if the texts need more room.
  picture: { aspectRatio: 77 / 81, flexShrink: 1, height: 'auto', minHeight: 0, width: '80%' },
  topRow: { alignItems: 'flex-end', paddingHorizontal: DSGrid[16] },
});
