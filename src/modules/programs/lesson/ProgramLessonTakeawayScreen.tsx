import { DSButton, DSGrid, DSScreen, DSTextBlock, DSTopNavigation } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { markProgramTaskComplete } from '~/services/programs/update-user-program';
import { NumberedCards } from '~/shared/lists/NumberedCards';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { useRouteTask } from '../use-route-task';
import { useTaskEvents } from '../use-task-events';

/** Shows the takeaways of a lesson. The member can then finish it or play it again. */
export function ProgramLessonTakeawayScreen() {
  const { params } = useAppRoute<'ProgramLessonTakeaway'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const task = useRouteTask(params);
  const track = useTaskEvents({
    levelId: params.levelId,
    taskType: task?.taskType,
    title: task?.taskAnalyticsName,
    rank: 'end_screen',
  });
  useEffect(() => track('program_task_screen_viewed'), [track]);

  const finishText = t('programs.lesson-takeaway-screen.finished-cta');
  const replayText = t('programs.lesson-takeaway-screen.replay-cta');
  const finish = async () => {
    track('program_task_screen_tapped', { tap_location: 'primary_cta', cta_title: finishText });
    if (!task) return;
    if (task.status === 'COMPLETED') navigation.popTo('ProgramOverview');
    // Opens a celebration, which then opens the overview. After an error, the member can tap again.
    else await dispatch(markProgramTaskComplete({ userTaskId: task.userTaskId }));
  };
  const replay = () => {
    track('program_task_screen_tapped', { tap_location: 'secondary_cta', cta_title: replayText });
    navigation.pop(2);
    navigation.navigate('ProgramTaskIntro', params);
  };
  const takeaways = (task?.taskType === 'LEARN' && task.learnKeyTakeaways.keyTakeaways) || [];

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="grey" back={navigation.goBack} />}
      stickyFooter={
        <View style={styles.buttons}>
          <DSButton variant="primary" size="xl" text={finishText} onPress={finish} />
          <DSButton variant="quaternary" size="xl" text={replayText} onPress={replay} />
        </View>
      }
    >
      <View style={styles.body}>
        <DSTextBlock
          size="XL"
          title={t('programs.lesson-takeaway-screen.title')}
          body={t('programs.lesson-takeaway-screen.body')}
        />
        <NumberedCards texts={takeaways} />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { gap: DSGrid[32], paddingHorizontal: DSGrid[8] },
  buttons: { gap: DSGrid[8], paddingHorizontal: DSGrid[8] },
});
