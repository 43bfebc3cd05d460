import doBloodTest6 from 'assets/images/tasks/task/do-blood-test/blood_test_6.png';
import doBloodTestTassoPost from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_post.png';
import doResearchBloodTest6 from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_6.png';
import { endOfDay, startOfToday } from 'date-fns';
import type { ComponentProps } from 'react';

import { findSetMeal } from '~/domain/set-meals/logged-set-meals';
import { BloodTestType } from '~/domain/test-programme/study';
import { getTestDate } from '~/domain/test-programme/test-day';
import { useCompletedSetMealsOnDateRange } from '~/shared/test-programme/set-meals/use-completed-set-meals';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import { updateViewingDate } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/blood-test-task';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { BloodTestStep } from './BloodTestStep';

/**
 * Tells the member what to do after a blood test. If both set meals are logged, continues with the film that
 * ends the test day.
 */
export function BloodTestPostSampleScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const openDiary = () => {
    // The task to send the sample is on today's list, even if the test was logged for yesterday.
    dispatch(updateViewingDate(startOfToday()));
    navigation.popToTop();
  };
  const kind = useAppSelector((state) => state.task.selectedBloodTest?.bloodTestType);
  const day = getTestDate(useStudyStartDate());
  const { completedSetMeals: meals } = useCompletedSetMealsOnDateRange(day, endOfDay(day));
  const areMealsEaten = meals && findSetMeal(meals, 'Breakfast') && findSetMeal(meals, 'Lunch');
  const button = areMealsEaten
    ? {
        text: t('blood-test-tasso-task.post-sample.next'),
        onPress: () => navigation.navigate('TestDayFinishedVideo'),
      }
    : { text: t('blood-test-tasso-task.post-sample.cta'), onPress: openDiary };
  return <BloodTestStep {...texts[kind ?? BloodTestType.TASSO]()} button={button} onClose={openDiary} />;
}

type Texts = Pick<ComponentProps<typeof BloodTestStep>, 'image' | 'miniTitle' | 'title' | 'body'>;

const texts: Readonly<Record<BloodTestType, () => Texts>> = {
  DBS: () => ({
    image: doBloodTest6,
    miniTitle: t('blood-test-task.confirm-mini-title'),
    title: t('blood-test-task.confirm-title'),
    body: 'blood-test-research.confirmation.body',
  }),
  TASSO: () => ({
    image: doBloodTestTassoPost,
    miniTitle: t('blood-test-tasso-task.post-sample.mini-title'),
    title: t('blood-test-tasso-task.post-sample.title'),
    body: 'blood-test-tasso-task.post-sample.body',
  }),
  NIGHTINGALE: () => ({
    image: doResearchBloodTest6,
    miniTitle: t('blood-test-research.confirmation.mini-title'),
    title: t('blood-test-research.confirmation.title'),
    body: 'blood-test-research.confirmation.body',
  }),
};
