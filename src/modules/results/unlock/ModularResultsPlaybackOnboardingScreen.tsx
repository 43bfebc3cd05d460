import {
  DSBorderRadius,
  DSButton,
  DSColorPalette,
  DSGrid,
  DSStoryCarousel,
  DSStoryInformationPage,
  DSTextBlock,
} from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { preloadPlayer } from 'design-system/blocks/media/LottieAnimation';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { findSpecimen } from '~/domain/test-programme/specimens';
import { whenIdle } from '~/platform/idle/when-idle';
import { modularResultsImages } from '~/shared/results/modular-results-images';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import type { ModularResultsType } from '~/store/slices/results-playback';
import { useAppSelector } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { LeadToProfile } from '../shared/LeadToProfile';

/** Tells members what their new results unlock, before they open them. */
export function ModularResultsPlaybackOnboardingScreen() {
  const navigation = useAppNavigation();
  // On a low screen, an announcement at the foot would take the text's place, so it scrolls with the text
  // instead.
  const isLow = useIsLowWindow();
  const resultsType = useAppRoute<'ModularResultsPlaybackOnboarding'>().params?.resultsType;
  const hasScores = useAppSelector(selectShouldShowFoodScores);
  const { completedEvents } = useParticipantEvents();
  const hasGutSample = findSpecimen('gut', completedEvents) !== undefined;
  // Loads the animation player in advance, so that the next screen starts without a delay.
  useEffect(() => whenIdle(preloadPlayer), []);
  if (!resultsType) return <LeadToProfile />;

  const told = pagesOf[resultsType].filter(
    (page) => (hasScores || page !== scoresMorePrecise) && (hasGutSample || page !== gutResultsSoon),
  );
  const pages = told.map((page, index, { length }) => {
    const isLast = index === length - 1;
    return {
      pageId: page.title,
      colorMode: 'Light' as const,
      showArrows: !isLast,
      page: (
        <DSStoryInformationPage
          image={{ uri: modularResultsImages[page.image] }}
          title={t(page.title)}
          body={t(page.body)}
          bottomView={
            isLast ? (
              <DSButton
                variant="primary"
                size="xl"
                text={t('results-playback.metabolic-onboarding.button-3')}
                onPress={() => navigation.navigate('YourResultsLoading', { type: resultsType })}
              />
            ) : (
              !isLow && page.announcement
            )
          }
        >
          {isLow && !isLast ? page.announcement : null}
        </DSStoryInformationPage>
      ),
    };
  });
  return (
    <DSStoryCarousel
      pages={pages}
      onPressClose={() => navigation.navigate('HomeTabs', { screen: 'HomeScreen' })}
    />
  );
}

function StoryAnnouncement({ title, body }: { title: string; body: string }) {
  return (
    <View style={styles.announcement}>
      <DSTextBlock size="S" title={title} body={body} />
    </View>
  );
}

const styles = StyleSheet.create({
  announcement: {
    backgroundColor: DSColorPalette.decorative.orange[200],
    borderRadius: DSBorderRadius[16],
    padding: DSGrid[16],
  },
});

interface OnboardingPage {
  image: keyof typeof modularResultsImages;
  title: Parameters<typeof t>[0];
  body: Parameters<typeof t>[0];
  announcement?: ReactNode;
}

const unlocked: OnboardingPage = {
  image: 'recipeAndScores',
  title: 'results-playback.metabolic-onboarding.title-1',
  body: 'results-playback.metabolic-onboarding.body-1',
  announcement: (
    <StoryAnnouncement
      title={t('results-playback.metabolic-onboarding.announcement.title-1')}
      body={t('results-playback.metabolic-onboarding.announcement.body-1')}
    />
  ),
};
const clubs: OnboardingPage = {
  image: 'kivClubs',
  title: 'results-playback.metabolic-onboarding.title-3',
  body: 'results-playback.metabolic-onboarding.body-3',
};

/** Only for members who have sent a gut sample. */
const gutResultsSoon: OnboardingPage = {
  image: 'microbiomeResultsSoon',
  title: 'results-playback.metabolic-onboarding.title-2',
  body: 'results-playback.metabolic-onboarding.body-2',
};

/** Only for members who already have food scores. Without blood results, they have none. */
const scoresMorePrecise: OnboardingPage = {
  image: 'scoresMorePrecise',
  title: 'results-playback.microbiome-onboarding.title-2',
  body: 'results-playback.microbiome-onboarding.body-2',
};

const pagesOf: Record<ModularResultsType, OnboardingPage[]> = {
  metabolic: [unlocked, gutResultsSoon, clubs],
  microbiome: [
    {
      image: 'microbiomeResultsHere',
      title: 'results-playback.microbiome-onboarding.title-1',
      body: 'results-playback.microbiome-onboarding.body-1',
    },
    scoresMorePrecise,
    {
      image: 'improveGutHealth',
      title: 'results-playback.microbiome-onboarding.title-3',
      body: 'results-playback.microbiome-onboarding.body-3',
    },
  ],
  'all-results': [unlocked, clubs],
};
