import firstLoggingOnboarding1 from 'assets/images/first-logging-onboarding/first_logging_onboarding_1.png';
import firstLoggingOnboarding2 from 'assets/images/first-logging-onboarding/first_logging_onboarding_2.png';
import firstLoggingOnboarding4 from 'assets/images/first-logging-onboarding/first_logging_onboarding_4.png';
import firstLoggingOnboarding6 from 'assets/images/first-logging-onboarding/first_logging_onboarding_6.png';
import { DSButton, DSScreen, DSStoryCarousel, DSStoryInformationPage } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { afterInteractions } from '~/platform/deferred-work';
import { setHasViewedLogTypicalDiet } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/first-logging';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { startMealNow } from '../add-meal/start-meal';

const story = [
  { number: 1, image: firstLoggingOnboarding1 },
  { number: 2, image: firstLoggingOnboarding2 },
  { number: 4, image: firstLoggingOnboarding4 },
  { number: 6, image: firstLoggingOnboarding6 },
] as const;

/** Explains why and how to log meals, before the member starts to log their typical diet. */
export function FirstTimeLoggingOnboarding() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { daysRemaining } = useAppRoute<'FirstTimeLoggingOnboarding'>().params;

  function createMeal() {
    analyticsService.track({ type: 'first_time_logging_onboarding', option: 'completed' });
    dispatch(setHasViewedLogTypicalDiet());
    navigation.goBack();
    afterInteractions(() => dispatch(startMealNow()));
  }

  const pages = story.map(({ number, image }) => {
    const isLast = number === 6;
    return {
      colorMode: 'Light' as const,
      showArrows: !isLast,
      page: (
        <DSStoryInformationPage
          image={image}
          miniTitle={t(`first-time-logging-onboarding.mini-title-${number}`)}
          title={t(`first-time-logging-onboarding.title-${number}`)}
          body={t(`first-time-logging-onboarding.body-${number}`, { count: daysRemaining })}
          bottomView={
            isLast ? (
              <DSButton
                variant="primary"
                size="xl"
                text={t('first-time-logging-onboarding.cta')}
                onPress={createMeal}
              />
            ) : undefined
          }
        />
      ),
    };
  });
  return (
    <DSScreen scrollDisabled disableInsets horizontalPadding={false}>
      <DSStoryCarousel pages={pages} onPressClose={navigation.goBack} />
    </DSScreen>
  );
}
