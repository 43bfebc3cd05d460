import logSetMeal6 from 'assets/images/tasks/task/log-set-meal/log-set-meal-6.png';
import { DSScreen } from 'design-system';
import { isPast, startOfDay } from 'date-fns';

import { HoldingPageContent } from '~/shared/task-screens/HoldingPageContent';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useCalcTaskScreenMode } from '~/shared/task-screens/use-calc-task-screen-mode';
import { useTaskTagLineLabel } from '~/shared/task-screens/use-task-tag-line-label';
import { describeFast } from '~/shared/test-programme/set-meals/set-meal-texts';
import { fasting_holding } from '~/shared/test-programme/set-meals/task-images';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import '~/translations/en/fasting-info';
import '~/translations/en/task-screens';
import '~/translations/en/test-safety';
import { t } from '~/translations/i18n';
import { PrettyDisplayTime } from '~/utils/display-time';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

/**
 * Explains how to fast after a set meal or an experiment. Once the fast has begun, also shows when it ends.
 */
export function TaskFastingInfoScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'TaskFastingInfo'>();
  const { initialMode, holdingEnabled = true, fastingTime, fastEndTime } = params;
  const isDone = isPast(startOfDay(useJournalViewingDateAsDate()));
  const { mode } = useCalcTaskScreenMode({ initialMode, isDone });
  const previewLabel = useTaskTagLineLabel(TaskScreenMode.Preview);
  const isPreview = mode === TaskScreenMode.Preview;

  return (
    <DSScreen scrollDisabled horizontalPadding={false}>
      {isPreview && holdingEnabled ? (
        <HoldingPageContent
          storyInformationPageProps={{
            image: fasting_holding,
            tagLineLabel: previewLabel,
            title: describeFast(fastingTime),
            ctaLabel: t('holding-page-content.preview-instructions'),
            ctaOnPress: () =>
              navigation.push('TaskFastingInfo', { ...params, holdingEnabled: false, initialMode: mode }),
          }}
        />
      ) : (
        <TaskStory
          mode={TaskScreenMode.Incomplete}
          tagLineLabel={isPreview ? previewLabel : undefined}
          pages={[
            {
              image: logSetMeal6,
              miniTitle: t('fasting-info.mini-title'),
              title: fastEndTime
                ? t('fasting-info.title-until', { time: PrettyDisplayTime(fastEndTime) })
                : t('fasting-info.title'),
              body: t('fasting-info.body'),
              bullets: [{ icon: 'Danger', text: 'test-safety.fast.stop' }],
              finish: { confirm: { text: t('fasting-info.cta'), onPress: navigation.goBack } },
            },
          ]}
        />
      )}
    </DSScreen>
  );
}
