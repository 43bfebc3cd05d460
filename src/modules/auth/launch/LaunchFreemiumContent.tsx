import welcome from 'assets/images/launch/welcome.webp';
import { DSButton, DSColors, DSGrid, DSIcon, DSScreen, DSText } from 'design-system';
import { Touchable } from 'design-system/legacy/utils/Touchable';
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getAppProperties } from '~/analytics/freemium/app-properties';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { createFreemiumUnIdentifiedUserProperties } from '~/analytics/freemium/user-properties';
import { TextLink } from '~/shared/text-link/TextLink';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { openUrlInDefaultBrowser } from '~/shared/browser/open-url';
import { ExternalUrls } from '~/utils/external-urls';
import { useAppNavigation } from '~/utils/navigation';

import { useAnonymousStart } from './use-anonymous-start';
import { createWelcomeScreenTappedEvent } from './welcome-event';

const PICTURE_RATIO = 81 / 77;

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
    <DSText typography="p4Regular" color="textTertiary" textAlign="center">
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
  const { width, height } = useWindowDimensions();
  const startForFree = useAnonymousStart();
  useTrackFreemiumAppScreenView('FreemiumWelcome');
  useEffect(() => void setUpAnalytics(), []);

  const startTitle = t('freemium-welcome-screen.cta-start');
  // On a wide window the picture must leave room for the title and the button.
  const pictureWidth = Math.min(width * 0.8, height * 0.42);

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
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
        <Image
          source={welcome}
          style={{ width: pictureWidth, height: pictureWidth * PICTURE_RATIO }}
          accessible={false}
        />
        <DSText typography="nantesH4Light" textAlign="center" allowFontScaling={false}>
          <TaggedText
            text="freemium-welcome-screen.title"
            elements={{ italic: <DSText typography="nantesH4Light" isItalic allowFontScaling={false} /> }}
          />
        </DSText>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    flex: 1,
    gap: DSGrid[24],
    justifyContent: 'center',
    paddingTop: DSGrid[72],
  },
  footer: { alignSelf: 'center', gap: DSGrid[12], maxWidth: 480, width: '100%' },
  logIn: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: 1000,
    flexDirection: 'row',
    gap: DSGrid[6],
    minHeight: 44,
    paddingHorizontal: DSGrid[16],
  },
  topRow: { alignItems: 'flex-end', paddingHorizontal: DSGrid[16] },
});
