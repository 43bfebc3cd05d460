import { DSButton, DSGrid, DSImage, DSScreen, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import '~/translations/en/first-name';
import { t } from '~/translations/i18n';
import { FreemiumOnboardingScreens, useAppNavigation } from '~/utils/navigation';

import { createMarketingScreenTappedEvent } from '../onboarding-events';
import { PageTitle } from '../page-templates/PageTitle';
import { useTrackPageView } from '../use-track-page-view';

/** Asks whether the member wants marketing emails. The answer is only reported to analytics. */
export function MarketingOptInScreen() {
  const navigation = useAppNavigation();
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.MarketingOptIn);
  useTrackPageView('marketing_opt_in', 'create_account');

  const answer = (tapLocation: 'primary_cta' | 'secondary_cta', ctaTitle: string) => () => {
    freemiumAnalyticsService.track(createMarketingScreenTappedEvent({ tapLocation, ctaTitle }));
    navigation.navigate(FreemiumOnboardingScreens.OnboardingCompleted);
  };
  const [yes, no] = [t('marketing-opt-in.yes-cta'), t('marketing-opt-in.no-cta')];

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyFooter={
        <View style={styles.footer}>
          <DSButton variant="primary" size="xl" text={yes} onPress={answer('primary_cta', yes)} />
          <DSButton variant="tertiary" size="xl" text={no} onPress={answer('secondary_cta', no)} />
        </View>
      }
    >
      <View style={styles.body}>
        <DSImage source={onboardingImages.appIntro6} resizeMode="contain" style={styles.picture} />
        <PageTitle typography="nantesH4Light" textAlign="center">
          {t('marketing-opt-in.title')}
        </PageTitle>
        <DSText typography="p2Light" textAlign="center">
          {t('marketing-opt-in.subtitle')}
        </DSText>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', flex: 1, gap: DSGrid[16], justifyContent: 'center', paddingTop: DSGrid[40] },
  footer: { gap: DSGrid[12] },
  picture: { aspectRatio: 1, width: '45%' },
});
