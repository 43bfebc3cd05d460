import prepareForTest1 from 'assets/images/tasks/task/prepare-your-test/prepare_for_test_1.png';
import prepareForTest2 from 'assets/images/tasks/task/prepare-your-test/prepare_for_test_2.png';
import prepareForTestPreview from 'assets/images/tasks/task/prepare-your-test/prepare_for_test_preview.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import type { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import { useHasCgmSensor } from '~/shared/test-programme/use-has-cgm-sensor';
import { useAppSelector } from '~/store/store';
import '~/translations/en/prepare-for-your-test';
import { t } from '~/translations/i18n';
import { ExternalUrls } from '~/utils/external-urls';

const KEY = ParticipantEventKey.TaskPrepareForTestDay;

/**
 * Explains why members have to do the test in the right order and on time. The schedule doesn't include this
 * task, but links can open it.
 */
export function PrepareForYourTestScreen() {
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={prepareForTestPreview}
      holdingTitle={t('prepare-for-your-test.holding-page-title')}
      isReviewOffered
      editOptions={[useResetOption()]}
    >
      {(instructions) => <PrepareForYourTestContent {...instructions} />}
    </GenericTaskScreen>
  );
}

interface ContentProps {
  mode: TaskScreenMode;
  tagLineLabel?: string;
}

function PrepareForYourTestContent(instructions: ContentProps) {
  const complete = useCompleteTask(KEY);
  const day = useAppSelector((state) => state.content.timelineSchedule?.byKey[KEY]?.[0]?.[1]) ?? 'unknown';
  const article = useArticle(day);
  const miniTitle = t('prepare-for-your-test.mini-title-1', { day });
  const readMore = article && {
    text: t('prepare-for-your-test.cta-read-instruction', { day }),
    onPress: () => openUrlInAppBrowser(article),
  };
  return (
    <TaskStory
      {...instructions}
      pages={[
        {
          image: prepareForTest1,
          miniTitle,
          title: t('prepare-for-your-test.title-1'),
          body: t('prepare-for-your-test.body-1', { day }),
        },
        {
          image: prepareForTest2,
          miniTitle,
          title: t('prepare-for-your-test.title-2'),
          body: t('prepare-for-your-test.body-2'),
          finish: {
            confirm: { text: t('prepare-for-your-test.cta-complete'), onPress: complete },
            above: readMore || undefined,
          },
        },
      ]}
    />
  );
}

/**
 * Returns the article about the day of the test meals: day 3 with a sensor, and day 2 without one. Other days
 * have none.
 */
function useArticle(day: number | string): string | undefined {
  const hasSensor = useHasCgmSensor();
  if (hasSensor) return day === 3 ? ExternalUrls.PrepareDay3Test : undefined;
  return day === 2 ? ExternalUrls.PrepareDay2Test : undefined;
}
