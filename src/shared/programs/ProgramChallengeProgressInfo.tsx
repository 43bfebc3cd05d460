import { DSGrid, DSProgressBar, DSSegmentedProgressBar, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { ProgramChallengeTask } from '~/domain/programs/program-levels';
import { selectTaskById } from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';

import { getChallengeTarget, getProgressText } from './challenge-progress';
import { useProgramSelector } from './shown-program';
import { useTimeUntilNext } from './use-time-until-next';

interface Props {
  taskId: string;
  levelId: string;
  shouldFillParentHeight?: boolean;
}

/** Shows the status and the progress of a challenge, in white for the picture behind it. */
export function ProgramChallengeProgressInfo({ taskId, levelId, shouldFillParentHeight = false }: Props) {
  const task = useProgramSelector(selectTaskById(levelId, taskId));
  const timeUntilNext = useTimeUntilNext(task);
  if (task?.taskType !== 'CHALLENGE') return null;
  const target = getChallengeTarget(task);
  const isDimmed = timeUntilNext !== undefined || task.status === 'SKIPPED';

  return (
    <View style={[styles.info, shouldFillParentHeight && styles.spread]}>
      <DSText typography="p1Regular" color="textInverse" isMarkdownEnabled>
        {describeStatus(task, timeUntilNext)}
      </DSText>
      <View style={!shouldFillParentHeight && styles.atFoot}>
        <DSText typography="lotaH3Regular" color="textInverse" isMarkdownEnabled accessibilityRole="header">
          {task.title ?? ''}
        </DSText>
        {target === 1 ? null : (
          <View style={[styles.progress, isDimmed && styles.dimmed]}>
            <DSText typography="p3Regular" color="textInverse" isMarkdownEnabled>
              {getProgressText(task.status, task.progress?.current ?? 0, target)}
            </DSText>
            <ProgressOfChallenge task={task} target={target} />
          </View>
        )}
      </View>
    </View>
  );
}

function describeStatus(
  { status }: ProgramChallengeTask,
  timeUntilNext: ReturnType<typeof useTimeUntilNext>,
): string {
  if (status === 'SKIPPED') return t('programs.challenge.status.skipped');
  if (status === 'COMPLETED') return t('programs.challenge.status.completed');
  return timeUntilNext
    ? t('programs.challenge.status.locked', timeUntilNext)
    : t('programs.challenge.status.in-progress');
}

/** Shows one segment per day if the challenge counts days, or else a single bar. */
function ProgressOfChallenge({ task, target }: { task: ProgramChallengeTask; target: number }) {
  const current = task.progress?.current ?? 0;
  if (!task.challengeInterval) {
    return (
      <View style={styles.bar}>
        <DSProgressBar
          leftPercentage={0}
          rightPercentage={(current / target) * 100}
          barColor="primaryBrandDefault"
          backgroundBarColor="surfacePrimary"
          height={BAR_HEIGHT}
        />
      </View>
    );
  }
  const days = Array.from({ length: target }, (_, day) => (day < current ? 1 : 0));
  return (
    <DSSegmentedProgressBar
      progressSegments={days}
      foregroundColor="primaryBrandDefault"
      backgroundColor="surfacePrimary"
      height={BAR_HEIGHT}
    />
  );
}

const BAR_HEIGHT = 24;

const styles = StyleSheet.create({
  info: { gap: DSGrid[32] },
  spread: { flex: 1, justifyContent: 'space-between' },
  atFoot: { flexGrow: 1, justifyContent: 'flex-end' },
  progress: { gap: DSGrid[8], marginTop: DSGrid[16] },
  dimmed: { opacity: 0.4 },
  bar: { height: BAR_HEIGHT, justifyContent: 'center' },
});
