import { DSScreen } from 'design-system';

import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useSetMealDetails } from '~/shared/test-programme/set-meals/use-set-meal-details';
import '~/translations/en/test-day-films';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** What comes after a set meal. */
export function SetMealVideoScreen() {
  const navigation = useAppNavigation();
  const isBreakfast = useSetMealDetails().setMealType === 'Breakfast';
  return (
    <DSScreen scrollDisabled horizontalPadding={false} disableInsets>
      <TaskStory
        mode={TaskScreenMode.Incomplete}
        pages={[
          {
            id: 'set-meal-video',
            film: isBreakfast ? StoryVideoTitleKey.AfterBreakfast : StoryVideoTitleKey.AfterLunch,
            isLocked: true,
            button: {
              text: t('set-meal-video.button'),
              accessibilityHint: t('set-meal-video.button-accessibility-hint'),
              onPress: () => navigation.push('SetMealFastingInfo'),
            },
          },
        ]}
      />
    </DSScreen>
  );
}
