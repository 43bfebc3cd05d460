import {
  DSButton,
  DSChip,
  DSColors,
  DSGrid,
  DSImage,
  DSRenderHtml,
  DSScreen,
  DSTopNavigation,
  Moving,
} from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ProgramTask } from '~/domain/programs/program-levels';
import { showAlert } from '~/platform/dialogs';
import { markProgramTaskComplete } from '~/services/programs/update-user-program';
import { resetTo } from '~/shared/deep-links/open-screens';
import { getTaskChipProps, getTimeEstimateChipProps } from '~/shared/programs/chips';
import { selectHasSeenProgramLessonInstructions } from '~/store/slices/onboarding';
import { selectTaskById } from '~/store/slices/program';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { useTaskEvents } from '../use-task-events';

/** The first screen of a lesson, a challenge or a reflection. */
export function ProgramTaskIntroScreen() {
  const { params } = useAppRoute<'ProgramTaskIntro'>();
  const navigation = useAppNavigation();
  const task = useSelector(selectTaskById(params.levelId, params.taskId));
  const start = useStartTask(params, task);
  const track = useTaskEvents({
    levelId: params.levelId,
    taskType: task?.taskType,
    title: task?.taskAnalyticsName,
    rank: 'overview',
  });
  const taskType = task?.taskType;

  useEffect(() => {
    // For challenges, this event is tracked when they become the active task.
    if (taskType !== 'CHALLENGE')
      track('program_task_started', { user_level: undefined, task_screen_rank: undefined });
    track('program_task_screen_viewed');
  }, [track, taskType]);

  if (!task) return null;

  const goBack = () => {
    track('program_task_screen_tapped', { tap_location: 'back_button' });
    navigation.goBack();
  };
  const cta = t('programs.task-intro-screen.cta');
  return (
    <View style={styles.ground}>
      <IntroPicture task={task} />
      <DSScreen
        backgroundColor="transparent"
        statusBarStyle={task.taskType === 'LEARN' ? 'light-content' : 'dark-content'}
        stickyHeader={<DSTopNavigation colorVariant="transparent" back={goBack} />}
        stickyFooter={
          <DSButton
            variant="primary"
            size="xl"
            text={cta}
            onPress={() => {
              track('program_task_screen_tapped', { tap_location: 'primary_cta', cta_title: cta });
              start();
            }}
          />
        }
      >
        <View style={styles.body}>
          <Moving motion={rise} delay={300}>
            <DSRenderHtml typography="nantesH1Light" color="textInverse" accessibilityRole="header">
              {task.title ?? ''}
            </DSRenderHtml>
            <View style={styles.chips}>
              <DSChip {...getTaskChipProps(task.taskType)} />
              {task.timeEstimate ? <DSChip {...getTimeEstimateChipProps(task.timeEstimate)} /> : null}
            </View>
          </Moving>
        </View>
      </DSScreen>
    </View>
  );
}

function useStartTask({ levelId, taskId }: { levelId: string; taskId: string }, task?: ProgramTask) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const hasSeenInstructions = useSelector(selectHasSeenProgramLessonInstructions);

  /**
   * Completes the reflection. A celebration then opens the overview. At the end of a programme, it appears
   * over the home tab.
   */
  async function completeReflection(userTaskId: string) {
    const program = await dispatch(markProgramTaskComplete({ userTaskId })).unwrap();
    const home = { name: 'HomeTabs', params: { screen: 'HomeScreen' } };
    if (program?.status === 'COMPLETED') resetTo([home]);
    // The reflection was already complete: its celebration was closed before it could open the overview.
    else if (!program) resetTo([home, { name: 'ProgramOverview' }]);
  }

  return () => {
    const place = { levelId, taskId };
    switch (task?.taskType) {
      case 'LEARN':
        navigation.replace(hasSeenInstructions ? 'ProgramLessonContent' : 'ProgramLessonInstructions', place);
        break;
      case 'CHALLENGE':
        navigation.replace('ProgramChallengeProgress', place);
        break;
      case 'REFLECT':
        if (!task.formId) showAlert({ title: 'There was an issue opening the form.' });
        else {
          navigation.navigate('GenericForm', {
            formId: task.formId,
            formType: 'program-reflection',
            onFormSubmitSuccess: () => completeReflection(task.userTaskId),
          });
        }
    }
  };
}

function IntroPicture({ task }: { task: ProgramTask }) {
  if (task.taskType === 'RESULT') return null;
  const uri = (task.taskType === 'LEARN' ? task.learnIntro.image : task.image)?.src;
  return (
    <View style={StyleSheet.absoluteFill}>
      {uri ? <DSImage source={{ uri }} style={StyleSheet.absoluteFill} /> : null}
      <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 1)']} style={styles.shade} />
    </View>
  );
}

const rise: Motion = { opacity: [0, { to: 1, lasts: 500 }], translateY: [50, { to: 0, lasts: 500 }] };

const styles = StyleSheet.create({
  ground: { backgroundColor: DSColors.surfaceSecondary, flex: 1 },
  shade: { bottom: 0, height: '75%', left: 0, position: 'absolute', right: 0 },
  body: { flex: 1, justifyContent: 'flex-end' },
  chips: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DSGrid[8],
    marginTop: DSGrid[16],
  },
});
