import { DSBorderRadius, DSButton, DSColors, DSGrid, DSImage, DSText, TextLink } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { writeToSupport } from '~/shared/browser/write-to-support';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import '~/translations/en/onboarding-intro';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import { createOnboardingScreenTappedEvent } from '../onboarding-events';
import { PageFrame } from '../page-templates/PageFrame';
import { PageTitle } from '../page-templates/PageTitle';
import { useTopPadding } from '../page-templates/use-top-padding';
import { ConsentItem } from './ConsentItem';
import { allConsents, consentRows, type Consents } from './consents';
import { useSubmitConsents } from './use-submit-consents';

export interface ConsentTemplateProps {
  /** Stored by the screen, so that the switches are unchanged when the member returns to this page. */
  consents: Consents;
  onChangeConsents: (consents: Consents) => void;
  /** Called after the consents were submitted. If the backend is slow, they are still being sent. */
  onPress: () => void;
  hasOverlayHeader?: boolean;
}

const trackTap = (tapLocation: 'primary_cta' | 'secondary_cta') =>
  freemiumAnalyticsService.track(
    createOnboardingScreenTappedEvent({ pageName: 'data_consent', tapLocation }),
  );

/** Asks the member to agree to the terms, the privacy policy and the use of data to improve the product. */
export function ConsentTemplate({
  consents,
  onChangeConsents,
  onPress,
  hasOverlayHeader = false,
}: ConsentTemplateProps) {
  const submitConsents = useSubmitConsents();
  // Both buttons submit the consents. After the first press, the other button does nothing.
  const isSubmitting = useRef(false);
  const submit = async (given: Consents, tapLocation: 'primary_cta' | 'secondary_cta') => {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    trackTap(tapLocation);
    onChangeConsents(given);
    await submitConsents(given);
    isSubmitting.current = false;
    onPress();
  };

  // In a low window, leaves out the picture to make room for the consents.
  const isLow = useIsLowWindow();
  const canContinue = consents.TERMS_AND_CONDITIONS && consents.PRIVACY_POLICY;
  const footer = (
    <>
      <DSButton
        variant="tertiary"
        size="xl"
        text={t('data-consent-screen.cta-accept-all')}
        accessibilityHint={t('data-consent-screen.accessibility-hint')}
        testID="accept-all-button"
        onPress={() => submit(allConsents, 'secondary_cta')}
      />
      <DSButton
        variant="secondary"
        size="xl"
        text={t('data-consent-screen.cta')}
        accessibilityHint={t('data-consent-screen.accessibility-hint')}
        accessible={canContinue}
        isDisabled={!canContinue}
        testID="continue-button"
        onPress={() => submit(consents, 'primary_cta')}
      />
    </>
  );
  return (
    <PageFrame paddingTop={useTopPadding(hasOverlayHeader)} contentStyle={styles.content} footer={footer}>
      {isLow ? null : (
        <DSImage
          source={onboardingImages.jivIntroduceMindfulEating}
          resizeMode="contain"
          style={styles.mascot}
        />
      )}
      <PageTitle typography="nantesH4Light" textAlign="center">
        {t('data-consent-screen.title')}
      </PageTitle>
      <View style={styles.card}>
        <DSText typography="p2Regular">{t('data-consent-screen.body-intro')}</DSText>
        {consentRows.map(({ consent, accessibilityLabelKey, ...row }) => (
          <ConsentItem
            key={consent}
            {...row}
            accessibilityLabel={t(accessibilityLabelKey)}
            isActive={consents[consent]}
            onToggle={(isActive) => onChangeConsents({ ...consents, [consent]: isActive })}
          />
        ))}
        <DSText typography="p3Light" color="textSecondary">
          <TaggedText
            text="data-consent-screen.footer"
            elements={{
              highlight: (
                <TextLink typography="p3Light" onPress={() => void writeToSupport('Data consent')} />
              ),
            }}
          />
        </DSText>
      </View>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[20],
    padding: DSGrid[20],
    width: '100%',
  },
  content: { alignItems: 'center', gap: DSGrid[16], paddingHorizontal: DSGrid[16] },
  mascot: { aspectRatio: 203 / 153, width: '65%' },
});
