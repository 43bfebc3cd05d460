import { DSScreen } from 'design-system';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { OnceTestsAreKnown } from '~/shared/task-screens/OnceTestsAreKnown';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useCalcTaskScreenMode } from '~/shared/task-screens/use-calc-task-screen-mode';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const KEY = ParticipantEventKey.TaskPrepareForBloodTestTasso;

/** Shows two films that prepare the member for the blood test. They can be watched again. */
export function PrepareForBloodTestTassoScreen() {
  const navigation = useAppNavigation();
  const complete = useCompleteTask(KEY);
  const { mode } = useCalcTaskScreenMode({ participantEventKey: KEY });
  const button =
    mode === TaskScreenMode.Incomplete
      ? {
          text: t('prepare-for-blood-test-tasso-task.cta-incomplete'),
          accessibilityHint: t('prepare-for-blood-test-tasso-task.cta-incomplete-accessibility-hint'),
          onPress: complete,
        }
      : {
          text: t('prepare-for-blood-test-tasso-task.cta-complete'),
          accessibilityHint: t('prepare-for-blood-test-tasso-task.cta-complete-accessibility-hint'),
          onPress: navigation.popToTop,
        };
  return (
    <OnceTestsAreKnown>
      <DSScreen scrollDisabled horizontalPadding={false}>
        <TaskStory
          mode={mode}
          pages={[
            { film: StoryVideoTitleKey.PrepareForTassoTips },
            { film: StoryVideoTitleKey.PrepareForTassoCompleteTest, button },
          ]}
        />
      </DSScreen>
    </OnceTestsAreKnown>
  );
}
