import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { FilmScreen } from '~/shared/task-screens/FilmScreen';
import { useSetMealDetails } from './use-set-meal-details';
import '~/translations/en/test-day-films';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** The film that follows a set meal. */
export function SetMealVideoScreen() {
  const navigation = useAppNavigation();
  const isBreakfast = useSetMealDetails().setMealType === 'Breakfast';
  return (
    <FilmScreen
      isStep
      film={isBreakfast ? StoryVideoTitleKey.AfterBreakfast : StoryVideoTitleKey.AfterLunch}
      button={{
        text: t('set-meal-video.button'),
        accessibilityHint: t('set-meal-video.button-accessibility-hint'),
        onPress: () => navigation.push('SetMealFastingInfo'),
      }}
    />
  );
}
