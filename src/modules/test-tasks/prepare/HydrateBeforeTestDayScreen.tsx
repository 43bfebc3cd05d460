import hydrateBeforeTestDay from 'assets/images/tasks/task/hydrate-before-test-day/hydrate_before_test_day.png';
import { DSScreen } from 'design-system';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { OnceTestsAreKnown } from '~/shared/task-screens/OnceTestsAreKnown';
import { safetyPage } from '~/shared/task-screens/safety-pages';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useCalcTaskScreenMode } from '~/shared/task-screens/use-calc-task-screen-mode';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import { useTaskTagLineLabel } from '~/shared/task-screens/use-task-tag-line-label';
import '~/translations/en/prepare-for-your-test';
import { t } from '~/translations/i18n';

const KEY = ParticipantEventKey.TaskHydrateBeforeTestDay;

/** Asks members to drink enough, and to set aside time for the test day. */
export function HydrateBeforeTestDayScreen() {
  const { mode } = useCalcTaskScreenMode({ participantEventKey: KEY });
  const tagLineLabel = useTaskTagLineLabel(mode);
  const complete = useCompleteTask(KEY);
  return (
    <OnceTestsAreKnown>
      <DSScreen scrollDisabled horizontalPadding={false}>
        <TaskStory
          mode={mode}
          tagLineLabel={tagLineLabel}
          pages={[
            safetyPage('fast'),
            {
              image: hydrateBeforeTestDay,
              miniTitle: t('hydrate-before-test-day-task.miniTitle'),
              title: t('hydrate-before-test-day-task.title'),
              body: t('hydrate-before-test-day-task.body'),
              finish: { confirm: { text: t('hydrate-before-test-day-task.cta'), onPress: complete } },
            },
          ]}
        />
      </DSScreen>
    </OnceTestsAreKnown>
  );
}
