import { DSChip, DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { skipProgramTask } from '~/services/programs/update-user-program';
import { selectActiveLevel, selectActiveTask } from '~/store/slices/program';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { simpleStripHtmlTags } from '~/utils/format-text';
import { useAppNavigation } from '~/utils/navigation';

import { useTaskEvents } from '../use-task-events';

const REASONS = [1, 2, 3, 4] as const;

/**
 * Asks why the member can't do a challenge, and skips it. The celebration that follows opens the overview.
 */
export function ProgramChallengeCantDoScreen() {
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const task = useSelector(selectActiveTask);
  const challenge = task?.taskType === 'CHALLENGE' ? task : undefined;
  const track = useTaskEvents({
    levelId: useSelector(selectActiveLevel)?.levelId ?? '',
    taskType: task?.taskType,
    title: task?.taskAnalyticsName,
    action: challenge?.challengeType,
    rank: 'skip_reason',
  });
  // Keeps the id of the task to skip. After a skip, even if its response was lost, the active task is the
  // next one.
  const [userTaskId] = useState(task?.userTaskId ?? '');
  const isSkipping = useRef(false);
  const hasTask = task !== undefined;
  useEffect(() => {
    if (hasTask) track('program_task_screen_viewed');
  }, [track, hasTask]);

  const choose = async (reason: string) => {
    if (isSkipping.current) return;
    isSkipping.current = true;
    track('program_task_screen_tapped', {
      tap_location: 'choice_button',
      cta_title: simpleStripHtmlTags(reason),
      user_challenge_completed: challenge?.progress?.current,
    });
    const skip = await dispatch(skipProgramTask({ userTaskId }));
    isSkipping.current = false;
    if (skipProgramTask.fulfilled.match(skip) && !skip.payload) goBack();
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={goBack} />}
    >
      <DSText typography="nantesH3Light" accessibilityRole="header">
        {t('programs.challenge.cant-do-screen.title')}
      </DSText>
      <View style={styles.reasons}>
        {REASONS.map((number) => {
          const reason = t(`programs.challenge.cant-do-screen.reason-${number}`);
          return (
            <DSChip
              key={number}
              size="XXL"
              isFullWidth
              unselectedColor="surfacePrimary"
              text={reason}
              onPress={() => void choose(reason)}
            />
          );
        })}
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ reasons: { gap: DSGrid[8], marginTop: DSGrid[24] } });
