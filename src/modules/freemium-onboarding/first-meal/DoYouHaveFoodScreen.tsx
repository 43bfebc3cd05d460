import { DSGrid } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import { OnboardingTopNavigation } from '~/shared/onboarding/OnboardingTopNavigation';
import { PageScreen } from '~/shared/onboarding/PageScreen';
import '~/translations/en/first-meal';
import { t } from '~/translations/i18n';
import { FreemiumOnboardingScreens, useAppNavigation } from '~/utils/navigation';

import { createDoYouHaveFoodScreenTappedEvent } from '../onboarding-events';
import { CommitmentButton } from '../page-templates/CommitmentButton';
import { CommitmentCelebration } from '../page-templates/CommitmentCelebration';
import { CommitmentTemplate } from '../page-templates/CommitmentTemplate';
import { useTrackPageView } from '../use-track-page-view';
import { foodAtHandAnswers } from './food-at-hand';

const pageName = 'do_you_have_food_question';

const trackTap = (tapLocation: string, ctaTitle?: string) =>
  freemiumAnalyticsService.track(createDoYouHaveFoodScreenTappedEvent({ tapLocation, ctaTitle }));

/** Asks whether the member has food at hand to photograph. The next screen also offers example meals. */
export function DoYouHaveFoodScreen() {
  const navigation = useAppNavigation();
  const [selected, setSelected] = useState<(typeof foodAtHandAnswers)[number]>();
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.DoYouHaveFood);
  useTrackPageView(pageName);

  const goBack = () => {
    trackTap('back_button');
    navigation.goBack();
  };
  const leadOn = () => {
    if (!selected) return;
    trackTap('primary_cta', 'continue');
    const { hasFoodInView } = selected;
    navigation.navigate(FreemiumOnboardingScreens.SnapOrPreDefinedMeal, { hasFoodInView });
  };

  return (
    <PageScreen
      stickyHeader={
        <OnboardingTopNavigation handlePreviousPage={goBack} currentPageIndex={0} totalPages={1} />
      }
    >
      <CommitmentTemplate
        pageKey={pageName}
        preText={t('do-you-have-food.pre-text')}
        text={t('do-you-have-food.title')}
        buttonText={t('do-you-have-food.button.continue')}
        isButtonDisabled={!selected}
        onPress={leadOn}
        body={() => (
          <>
            <View style={styles.answers}>
              {foodAtHandAnswers.map((answer) => (
                <CommitmentButton
                  key={answer.tapLocation}
                  text={answer.text}
                  subtext=""
                  isSelected={answer === selected}
                  accessibilityLabel={answer.text}
                  accessibilityHint={answer.accessibilityHint}
                  handleOnPress={() => {
                    trackTap(answer.tapLocation);
                    setSelected(answer);
                  }}
                />
              ))}
            </View>
            <CommitmentCelebration
              text={selected?.celebrationText ?? t('do-you-have-food.celebration.default')}
              imageSource={onboardingImages.jivStreakCommitment}
            />
          </>
        )}
      />
    </PageScreen>
  );
}

const styles = StyleSheet.create({
  answers: { flexGrow: 1, gap: DSGrid[12], paddingBottom: DSGrid[24], width: '100%' },
});
