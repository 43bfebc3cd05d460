import { DSButton, DSGrid, DSIcon, DSImage, DSScreenColumn, DSText } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { usePictureLimit } from 'design-system/blocks/media/use-picture-limit';
import { ScreenFoot } from 'design-system/blocks/screen/ScreenFoot';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import { PagerScreen } from '~/shared/onboarding/PagerScreen';
import { createReadinessScoreOnboardingScreenViewedEvent } from '~/shared/readiness/readiness-events';
import { setHasSeenReadinessScoreOnboarding } from '~/store/slices/onboarding';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/recharge-score';
import { t } from '~/translations/i18n';
import { simpleStripHtmlTags } from '~/utils/format-text';
import { AppNavigators, ReadinessScoreScreens, useAppNavigation, useAppRoute } from '~/utils/navigation';

const story = (page: 0 | 1 | 2, picture: ImageSourcePropType) => ({
  text: t(`recharge-score-onboarding-screen.page-${page}.title`),
  picture,
});
const step = (number: 1 | 2 | 3 | 4, icon: IconName) => ({
  icon,
  text: t(`recharge-score-onboarding-screen.page-3.instructions.step-${number}`),
});

interface Page {
  /** May contain markup. */
  text: string;
  picture?: ImageSourcePropType;
  steps?: readonly ReturnType<typeof step>[];
}

const pages: readonly Page[] = [
  story(0, onboardingImages.rechargeScoreOnboardingOne),
  story(1, onboardingImages.rechargeScoreOnboardingTwo),
  story(2, onboardingImages.rechargeScoreOnboardingThree),
  {
    text: t('recharge-score-onboarding-screen.page-3.title'),
    steps: [step(1, 'Flash'), step(2, 'Sunflower'), step(3, 'Camera'), step(4, 'Bell')],
  },
];
const pageKeys = pages.map((_, index) => String(index));

/** Introduces the readiness score to members who open it for the first time. */
export function ReadinessScoreOnboardingScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { origin } = useAppRoute<'ReadinessScoreOnboarding'>().params;
  const [index, setIndex] = useState(0);
  const isLast = index === pages.length - 1;

  useEffect(() => {
    const pageName = simpleStripHtmlTags(pages[index]!.text);
    freemiumAnalyticsService.track(
      createReadinessScoreOnboardingScreenViewedEvent({ origin, pageName, rank: index + 1 }),
    );
  }, [origin, index]);

  const goOn = () => {
    if (!isLast) return setIndex(index + 1);
    dispatch(setHasSeenReadinessScoreOnboarding(true));
    navigation.navigate(AppNavigators.FreemiumTabNavigator, {
      screen: ReadinessScoreScreens.ReadinessScore,
      params: { origin },
    });
  };

  return (
    <View style={styles.screen}>
      <PagerScreen
        pageKeys={pageKeys}
        currentIndex={index}
        handlePreviousPage={() => (index === 0 ? navigation.goBack() : setIndex(index - 1))}
        renderPage={(place) => <OnboardingPage page={pages[place]!} />}
      />
      <ScreenFoot style={[DSScreenColumn, styles.footer, { paddingBottom: Math.max(bottom, DSGrid[24]) }]}>
        <DSButton
          key={index}
          variant="primary"
          size="xl"
          text={t(`recharge-score-onboarding-screen.footer.${isLast ? 'final' : 'next'}-page-cta`)}
          onPress={goOn}
        />
      </ScreenFoot>
    </View>
  );
}

function OnboardingPage({ page: { text, picture, steps } }: { page: Page }) {
  const pictureLimit = usePictureLimit();
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + DSGrid[72] }]}>
      {picture ? (
        <DSImage source={picture} resizeMode="contain" style={[styles.picture, pictureLimit]} />
      ) : null}
      <DSText
        typography={steps ? 'nantesH4Light' : 'nantesH5Light'}
        textAlign="center"
        isMarkdownEnabled
        accessibilityRole="header"
      >
        {text}
      </DSText>
      {steps?.map(({ icon, text: instruction }) => (
        <View key={icon} style={styles.step}>
          <DSIcon name={icon} size="l" />
          <DSText typography="p2Light" textAlign="center">
            {instruction}
          </DSText>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  footer: { bottom: 0, paddingHorizontal: DSGrid[16], position: 'absolute' },
  page: {
    ...DSScreenColumn,
    flexGrow: 1,
    gap: DSGrid[24],
    justifyContent: 'center',
    paddingBottom: DSGrid[80] + DSGrid[40],
    paddingHorizontal: DSGrid[24],
  },
  picture: { aspectRatio: 1.1433333333333333, width: '100%' },
  screen: { flex: 1 },
  step: { alignItems: 'center', gap: DSGrid[8] },
});
