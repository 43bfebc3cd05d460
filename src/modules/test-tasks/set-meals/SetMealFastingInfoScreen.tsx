import logSetMeal6 from 'assets/images/tasks/task/log-set-meal/log-set-meal-6.png';
import { DSButton, DSScreen, DSStoryInformationPage, DSTopNavigation } from 'design-system';

import { StoryBulletPointText } from '~/shared/task-screens/StoryBulletPointText';
import { StoryCustomBody } from '~/shared/task-screens/StoryCustomBody';
import '~/translations/en/set-meals';
import '~/translations/en/test-safety';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useLogSetMeal } from './use-log-set-meal';
import { useRestOfFast } from './use-rest-of-fast';

/** The last step of logging a set meal. Shows how long to fast, and saves the meal. */
export function SetMealFastingInfoScreen() {
  const navigation = useAppNavigation();
  const { title, body, isOver } = useRestOfFast();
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
        title={title}
        storyCustomBody={<StoryCustomBody bodyTranslationKey={body} />}
      >
        {isOver ? null : <StoryBulletPointText iconOrNumber="Danger" i18nKey="test-safety.fast.stop" />}
      </DSStoryInformationPage>
    </DSScreen>
  );
}
