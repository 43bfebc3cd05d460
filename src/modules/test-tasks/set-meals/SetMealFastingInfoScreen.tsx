import logSetMeal6 from 'assets/images/tasks/task/log-set-meal/log-set-meal-6.png';
import { DSButton, DSScreen, DSStoryInformationPage, DSTopNavigation } from 'design-system';
import { addMinutes, isBefore } from 'date-fns';
import { useState } from 'react';

import { StoryBulletPointText } from '~/shared/task-screens/StoryBulletPointText';
import { StoryCustomBody } from '~/shared/task-screens/StoryCustomBody';
import { describeFast } from '~/shared/test-programme/set-meals/set-meal-texts';
import { useAppSelector } from '~/store/store';
import '~/translations/en/set-meals';
import '~/translations/en/test-safety';
import { t } from '~/translations/i18n';
import { PrettyDisplayTime } from '~/utils/display-time';
import { useAppNavigation } from '~/utils/navigation';

import { useLogSetMeal } from './use-log-set-meal';
import { useSetMealDetails } from './use-set-meal-details';

/** Whoever logs the meal no later has all of the fast before them. */
const SOON_MINUTES = 30;

/** What is left of the fast, which counts from the first bite. */
function useRestOfFast(): { title: string; isOver?: true } {
  const { setMealConfig, setMealToEdit } = useSetMealDetails();
  // Once the meal is logged, it has the time itself.
  const eatenAt = useAppSelector((state) => state.task.selectedMeasurementTime) ?? setMealToEdit?.start_at;
  const [now] = useState(() => new Date());
  const minutes = setMealConfig?.fasting_period;
  if (!minutes) return { title: '' };
  if (!eatenAt || isBefore(now, addMinutes(eatenAt, SOON_MINUTES))) return { title: describeFast(minutes) };
  const end = addMinutes(eatenAt, minutes);
  if (isBefore(end, now)) return { title: t('set-meals.fast-over'), isOver: true };
  return { title: t('set-meals.fast-until', { time: PrettyDisplayTime(end) }) };
}

/** Ends the road of a set meal: it is logged here, and the fast begins. */
export function SetMealFastingInfoScreen() {
  const navigation = useAppNavigation();
  const { title, isOver } = useRestOfFast();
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
        storyCustomBody={
          <StoryCustomBody
            bodyTranslationKey={isOver ? 'set-meals.fast-over-body' : 'set-meals.fasting-info-body'}
          />
        }
      >
        {isOver ? null : <StoryBulletPointText iconOrNumber="Danger" i18nKey="test-safety.fast.stop" />}
      </DSStoryInformationPage>
    </DSScreen>
  );
}
