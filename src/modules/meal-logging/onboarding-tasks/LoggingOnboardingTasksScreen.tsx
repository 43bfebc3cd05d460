import barcodeScan from 'assets/images/logging-onboarding/tasks/barcode-scan.png';
import dmm from 'assets/images/logging-onboarding/tasks/dmm.png';
import importFromWeb from 'assets/images/logging-onboarding/tasks/import-from-web.png';
import recipeOCR from 'assets/images/logging-onboarding/tasks/recipe-ocr.png';
import topIllustration from 'assets/images/logging-onboarding/tasks/screen-top-illustration.png';
import search from 'assets/images/logging-onboarding/tasks/search.png';
import {
  DSCard,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSImage,
  DSProgressBar,
  DSRow,
  DSScreen,
  DSScreenColumn,
  DSTextBlock,
  DSTopNavigation,
} from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { showActionSheet } from '~/platform/dialogs';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import {
  useHowManyCompletedOnboardingTasks,
  useLoggingTasks,
  type LoggingTask,
  type LoggingTaskId,
} from '~/shared/meal-logging/onboarding-tasks/logging-tasks';
import { useMessage } from '~/shared/messages/use-message';
import { useIsInMealLoggingFlow } from '~/shared/search-stack/search-stack-context';
import '~/translations/en/logging-onboarding';
import { t } from '~/translations/i18n';
import { useSearchNavigation, type SearchNavigation } from '~/utils/navigation';

interface TaskLook {
  image: ImageSourcePropType;
  /** For analytics. */
  onboardingType: string;
  open: (navigation: SearchNavigation, isLoggingMeal: boolean) => void;
}

const looks: Record<LoggingTaskId, TaskLook> = {
  'recipe-ocr': {
    image: recipeOCR,
    onboardingType: 'import_from_image',
    open: (navigation) => navigation.push('RecipeOCRIntroduction'),
  },
  dmm: {
    image: dmm,
    onboardingType: 'dmm',
    open: (navigation) => navigation.push('DescribeMyMealIntroduction'),
  },
  'import-from-web': {
    image: importFromWeb,
    onboardingType: 'import_from_web',
    open: (navigation) => navigation.push('ImportFromWebIntroduction'),
  },
  'barcode-scan': {
    image: barcodeScan,
    onboardingType: 'barcode_scan',
    open: (navigation) => navigation.push('BarcodeScanIntroduction'),
  },
  search: {
    image: search,
    onboardingType: 'search',
    open: (navigation, isLoggingMeal) =>
      navigation.push(isLoggingMeal ? 'MealInProgressSearchScreen' : 'FoodSearchScreen', {
        autoFocusInput: true,
      }),
  },
};

/** Puts completed tasks first. */
const sortTasks = (tasks: readonly LoggingTask[]) =>
  tasks.toReversed().sort((one, other) => Number(other.isDone) - Number(one.isDone));

export function LoggingOnboardingTasksScreen() {
  const navigation = useSearchNavigation();
  const tasks = useLoggingTasks();
  const counts = useHowManyCompletedOnboardingTasks();
  return (
    <DSScreen
      horizontalPadding={false}
      backgroundColor="surfaceQuinary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={() => navigation.goBack()} />}
    >
      <View style={DSScreenColumn}>
        <DSRow style={styles.head}>
          <View style={styles.texts}>
            <DSTextBlock
              size="L"
              title={t('logging-onboarding.tasks-screen.title')}
              body={t('logging-onboarding.tasks-screen.subtitle')}
            />
          </View>
          <DSImage source={topIllustration} style={styles.illustration} />
        </DSRow>
        <View style={styles.list}>
          <DSProgressBar
            leftPercentage={0}
            rightPercentage={(100 * counts.completedTasks) / (counts.totalTasks || 1)}
            barColor="tealDecorative"
            backgroundBarColor="surfacePrimary"
            labelPosition="above"
            leftLabelText={t('logging-onboarding.tasks-card.progress-bar-label', counts)}
            leftLabelTypography="p3Regular"
            verticalSpacing={DSGrid[8]}
          />
          <View style={styles.tasks}>
            {sortTasks(tasks).map((task) => (
              <TaskCard key={task.id} task={task} />
            ))}
          </View>
        </View>
      </View>
    </DSScreen>
  );
}

function TaskCard({ task: { id, isDone, removedBy } }: { task: LoggingTask }) {
  const navigation = useSearchNavigation();
  const isLoggingMeal = useIsInMealLoggingFlow();
  const removeTask = useRemoveTask();
  const { image, onboardingType, open } = looks[id];
  const title = t(`logging-onboarding.tasks-card.${id}.title`);
  const texts = { imageSource: image, title, body: t(`logging-onboarding.tasks-card.${id}.body`) };

  if (isDone) {
    return (
      <DSCard
        {...texts}
        isDisabled
        rightIcon={{
          name: 'Tick',
          size: 'xs',
          color: 'surfacePrimary',
          backgroundColor: 'successUI',
          padding: DSGrid[4],
        }}
      />
    );
  }
  const begin = () => {
    open(navigation, isLoggingMeal);
    analyticsService.track({ type: 'logging_onboarding_task_click', onboarding_type: onboardingType });
  };
  const offerRemoval = () =>
    showActionSheet({
      title: t('logging-onboarding.tasks-screen.remove-task-sheet-title'),
      options: [
        t('logging-onboarding.tasks-screen.remove-task'),
        t('logging-onboarding.tasks-screen.cancel'),
      ],
      cancelButtonIndex: 1,
      onPress: (index) => index === 0 && void removeTask(removedBy),
    });
  return (
    <DSCard
      {...texts}
      onPress={begin}
      rightIconButton={{
        iconName: 'MenuHDotsCentre',
        variant: 'quaternary',
        accessibilityLabel: t('logging-onboarding.tasks-screen.task-options', { title }),
        onPress: offerRemoval,
      }}
    />
  );
}

function useRemoveTask() {
  const { dispatch } = useMealInEdit();
  const { showToast, showGenericErrorMessage } = useMessage();
  return async (event_type: string) => {
    const removal = dispatch(submitParticipantEvent({ event_type }));
    const body = t('logging-onboarding.tasks-screen.task-removed-message');
    showToast(body);
    const result = await removal;
    if (submitParticipantEvent.rejected.match(result))
      showGenericErrorMessage({ title: 'MealLogging Error', cause: result.payload });
  };
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-end' },
  illustration: { height: 140, width: 83 },
  list: { gap: DSGrid[24], paddingHorizontal: DSDefaultScreenHorizontalPadding, paddingTop: DSGrid[24] },
  tasks: { gap: DSGrid[8] },
  texts: { flex: 1, paddingBottom: DSGrid[16], paddingLeft: DSGrid[16], paddingTop: DSGrid[32] },
});
