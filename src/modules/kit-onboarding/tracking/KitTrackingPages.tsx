import pictureOfWelcome from 'assets/images/kit-onboarding/kit-tracking-0.png';
import pictureOfPacking from 'assets/images/kit-onboarding/kit-tracking-1.png';
import pictureOfVan from 'assets/images/kit-onboarding/kit-tracking-2.png';
import pictureOfScan from 'assets/images/kit-onboarding/kit-tracking-3.png';
import {
  DSButton,
  DSGrid,
  DSHorizontalStepper,
  DSImage,
  DSLinkButton,
  DSScreenColumn,
  DSText,
  ScreenFoot,
} from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useMessage } from '~/shared/messages/use-message';
import { selectFirstName, useStudyCountry } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/kit-onboarding';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { useAppNavigation } from '~/utils/navigation';

import { courierOf, openParcelPage } from './courier';

interface ContentProps {
  image: ImageSourcePropType;
  title: string;
  body?: ReactNode;
  /** Stays at the bottom of the screen while the rest scrolls. */
  bottomView?: ReactNode;
  activeStep: 0 | 1 | 2 | 3;
}

function KitTrackingContent({ image, title, body, bottomView, activeStep }: ContentProps) {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <DSImage source={image} resizeMode="contain" style={{ width: '100%', height: height / 3 }} />
        <DSHorizontalStepper
          steps={['HandWaveSimple', 'Box', 'Delivery', 'Scan']}
          activeStepIndex={activeStep}
          incompleteColor="surfacePrimary"
        />
        <View style={styles.texts}>
          <DSText typography="lotaH3Regular" textAlign="center" accessibilityRole="header">
            {title}
          </DSText>
          <DSText typography="p1Light" textAlign="center">
            {body}
          </DSText>
        </View>
      </ScrollView>
      <MoreBelow />
      {bottomView ? (
        <ScreenFoot style={[styles.foot, { paddingBottom: Math.max(DSGrid[24], insets.bottom) }]}>
          {bottomView}
        </ScreenFoot>
      ) : null}
    </View>
  );
}

export function KitTrackingPage0() {
  const name = useAppSelector(selectFirstName) ?? '';
  return (
    <KitTrackingContent
      image={pictureOfWelcome}
      activeStep={0}
      title={t('test-kit-onboarding.tracking.page-0.title', { name })}
      body={t('test-kit-onboarding.tracking.page-0.body-1')}
    />
  );
}

export function KitTrackingPage1() {
  return (
    <KitTrackingContent
      image={pictureOfPacking}
      activeStep={1}
      title={t('test-kit-onboarding.tracking.page-1.title')}
      body={t('test-kit-onboarding.tracking.page-1.body')}
    />
  );
}

interface OnItsWayProps {
  trackingNumber: string | undefined;
  goToNextStep: () => void;
}

export function KitTrackingPage2({ trackingNumber, goToNextStep }: OnItsWayProps) {
  const courier = courierOf(useStudyCountry());
  const { showToast } = useMessage();
  const trackKit = async () => {
    if (!trackingNumber) return;
    try {
      await openParcelPage(courier, trackingNumber);
    } catch (cause) {
      sentryService.captureException({ title: 'Onboarding Error', cause });
      showToast(t('test-kit-onboarding.tracking.error'));
    }
  };
  return (
    <KitTrackingContent
      image={pictureOfVan}
      activeStep={2}
      title={t('test-kit-onboarding.tracking.page-2.title')}
      body={
        trackingNumber ? (
          <TaggedText
            text="test-kit-onboarding.tracking.page-2.body"
            values={{ courier, code: trackingNumber }}
            elements={{ bold: <DSText typography="p1Regular" /> }}
          />
        ) : undefined
      }
      bottomView={
        <>
          <DSLinkButton
            size="l"
            color="textLinkActive"
            textDecorationLine="underline"
            text={t('test-kit-onboarding.tracking.page-2.kit-arrived')}
            onPress={goToNextStep}
          />
          <DSButton
            variant="secondary"
            size="xl"
            text={t('test-kit-onboarding.tracking.page-2.track-kit')}
            onPress={trackKit}
          />
        </>
      }
    />
  );
}

export function KitTrackingPage3({ canHold }: { canHold: boolean }) {
  const navigation = useAppNavigation();
  const scanKit = () => {
    analyticsService.track({ type: 'scan_kit_tapped' });
    navigation.navigate('ScanBox', { canHold });
  };
  return (
    <KitTrackingContent
      image={pictureOfScan}
      activeStep={3}
      title={t('test-kit-onboarding.tracking.page-3.title')}
      body={t('test-kit-onboarding.tracking.page-3.body')}
      bottomView={
        <DSButton
          variant="secondary"
          size="xl"
          text={t('test-kit-onboarding.tracking.page-3.scan-kit')}
          onPress={scanKit}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { ...DSScreenColumn, gap: DSGrid[24], paddingBottom: DSGrid[24], paddingHorizontal: DSGrid[24] },
  foot: {
    ...DSScreenColumn,
    gap: DSGrid[8],
    paddingHorizontal: DSGrid[24],
  },
  page: { flex: 1 },
  texts: { gap: DSGrid[12] },
});
