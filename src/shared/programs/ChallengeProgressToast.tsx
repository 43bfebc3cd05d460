import { DSBorderRadius, DSColors, DSGrid, DSShadowStyleByElevation, DSText, Touchable } from 'design-system';
import { GaugeRing } from 'design-system/blocks/gauges/GaugeRing';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { hideToast, type ToastInputs } from '~/shared/messages/toasts';
import {
  selectActiveLevelAndTaskIDs,
  selectActiveLevelIndex,
  selectProgramBaseAnalyticsData,
} from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { navigationRef } from '~/utils/navigation';

import { progressOf } from './compare-progress';
import { TargetPicture } from './TargetPicture';
import { roundShare } from './update-user-program-analytics';

/** Says that something the member did has counted towards their challenge. */
export function ChallengeProgressToast({ prevActiveTask, activeTask }: ToastInputs['ChallengeProgress']) {
  const { width } = useWindowDimensions();
  const { levelId = '', taskId = '' } = useSelector(selectActiveLevelAndTaskIDs);
  const level = useSelector(selectActiveLevelIndex);
  const base = useSelector(selectProgramBaseAnalyticsData);

  const { target: goal = 1, current: start = 0 } = progressOf(prevActiveTask) ?? {};
  const isFinished = activeTask?.taskId !== prevActiveTask.taskId;
  const completion = isFinished ? goal : (progressOf(activeTask)?.current ?? 0);
  const challengeType = prevActiveTask.taskType === 'CHALLENGE' ? prevActiveTask.challengeType : undefined;

  const [shown, setShown] = useState(start);
  // Draws the old progress first, so that the ring then moves to the new one.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setShown(completion));
    return () => cancelAnimationFrame(frame);
  }, [completion]);

  const openChallenge = () => {
    analyticsService.track({
      type: 'program_progression_toast_tapped',
      user_level: level,
      task_level: level,
      task_title: prevActiveTask.taskAnalyticsName,
      task_action: challengeType ?? '',
      task_completion: completion,
      task_goal: goal,
      task_progression: roundShare(completion / goal),
      ...base,
    });
    // With `pop`, a member who came from the challenge returns to that screen.
    navigationRef.navigate('ProgramChallengeProgress', { levelId, taskId }, { pop: true });
    hideToast();
  };
  const counts = { currentProgress: completion, targetProgress: goal };

  return (
    <Touchable
      accessibilityRole="button"
      onPress={openChallenge}
      style={({ pressed }) => [styles.card, { width: width - DSGrid[32] }, pressed && styles.pressed]}
    >
      <TargetPicture />
      <View style={styles.texts}>
        <DSText typography="p4Light">{t('programs.tasks.progress-toast.title-in-progress')}</DSText>
        <DSText typography="p1Regular">{t(textKeys[challengeType ?? 'default'], counts)}</DSText>
      </View>
      <GaugeRing
        isClosed
        side={48}
        thickness={5}
        trackColor={DSColors.surfaceSecondary}
        color={DSColors.primaryBrandDefault}
        fill={shown / goal}
      />
    </Touchable>
  );
}

const textKeys = {
  SCAN: 'programs.tasks.progress-toast.scan',
  LOG: 'programs.tasks.progress-toast.log',
  SAVE: 'programs.tasks.progress-toast.save',
  default: 'programs.tasks.progress-toast.default',
} as const;

const styles = StyleSheet.create({
  card: {
    ...DSShadowStyleByElevation[5],
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderColor: DSColors.borderSecondary,
    borderRadius: DSBorderRadius[16],
    borderWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    gap: DSGrid[16],
    maxWidth: 480,
    padding: DSGrid[16],
  },
  pressed: { opacity: 0.9 },
  texts: { flex: 1 },
});
