import logSetMeal6 from 'assets/images/tasks/task/log-set-meal/log-set-meal-6.png';
import { DSButton, DSScreen, DSStoryInformationPage, DSTopNavigation } from 'design-system';

import { StoryBulletPointText } from '~/shared/task-screens/StoryBulletPointText';
import { StoryCustomBody } from '~/shared/task-screens/StoryCustomBody';
import { describeFast } from '~/shared/test-programme/set-meals/set-meal-texts';
import { useSetMealDetails } from './use-set-meal-details';
import '~/translations/en/set-meals';
import '~/translations/en/test-safety';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useLogSetMeal } from './use-log-set-meal';

/** Ends the road of a set meal: it is logged here, and the fast begins. */
export function SetMealFastingInfoScreen() {
  const navigation = useAppNavigation();
  const fastingTime = useSetMealDetails().setMealConfig?.fasting_period;
  const logSetMeal = useLogSetMeal();
  const finish = async () => {
    if (await logSetMeal()) navigation.popToTop();
  };
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}
      stickyFooter={<DSButton variant="primary" size="xl" text={t('set-meals.got-it')} onPress={finish} />}
      scrollDisabled
    >
      <DSStoryInformationPage
        image={logSetMeal6}
        miniTitle={t('set-meals.fasting-info-mini-title')}
        title={fastingTime ? describeFast(fastingTime) : ''}
        storyCustomBody={<StoryCustomBody bodyTranslationKey="set-meals.fasting-info-body" />}
      >
        <StoryBulletPointText iconOrNumber="Danger" i18nKey="test-safety.fast.stop" />
      </DSStoryInformationPage>
    </DSScreen>
  );
}
