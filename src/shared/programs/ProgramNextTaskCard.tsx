import { DSChip, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import {
  selectActiveLevel,
  selectActiveLevelIndex,
  selectActiveTask,
  selectLevelsOnly,
  selectProgramBaseAnalyticsData,
} from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';

import { getTaskChipProps, getTimeEstimateChipProps } from './chips';
import { ProgramState } from './program-types';
import { ProgramBaseCard } from './ProgramBaseCard';
import { ProgramChallengeProgressInfo } from './ProgramChallengeProgressInfo';
import { useProgramSelector } from './shown-program';
import { useNavigateToTask } from './use-navigate-to-task';

interface Props {
  analyticsSource: 'program_overview' | 'companion_program_started';
}

/** A card with the next task of the member's programme. */
export function ProgramNextTaskCard({ analyticsSource }: Props) {
  const task = useProgramSelector(selectActiveTask);
  const levelId = useProgramSelector(selectActiveLevel)?.levelId ?? '';
  const level = 1 + (useProgramSelector(selectActiveLevelIndex) ?? 0);
  const numberOfLevels = useProgramSelector(selectLevelsOnly)?.length ?? 1;
  const base = useProgramSelector(selectProgramBaseAnalyticsData);
  const openTask = useNavigateToTask({ levelId, taskId: task?.taskId ?? '' });
  if (!task) return null;

  const press = () => {
    const tapped =
      analyticsSource === 'program_overview'
        ? {
            type: 'program_overview_screen_tapped',
            user_level: level,
            total_program_levels: numberOfLevels,
            tap_location: 'next_task_card',
          }
        : {
            type: 'program_homepage_card_tapped',
            task_level: level,
            task_type: task.taskType,
            task_title: task.taskAnalyticsName,
            tap_location: 'content',
          };
    analyticsService.track({ ...tapped, program_state: ProgramState.Started, ...base });
    openTask();
  };

  return (
    <ProgramBaseCard
      minHeight={320}
      borderRadius={DSGrid[32]}
      backgroundColor="surfaceSecondary"
      backgroundImageSource={task.image?.src ? { uri: task.image.src } : undefined}
      onPress={press}
      style={styles.card}
    >
      {task.taskType === 'CHALLENGE' ? (
        <ProgramChallengeProgressInfo levelId={levelId} taskId={task.taskId} shouldFillParentHeight />
      ) : (
        <View style={styles.content}>
          <DSText typography="p1Regular" color="textInverse">
            {t('programs.tasks.next-task-card.eyebrow')}
          </DSText>
          <View style={styles.foot}>
            <DSText typography="lotaH3Regular" color="textInverse" isMarkdownEnabled>
              {task.title ?? ''}
            </DSText>
            <View style={styles.chips}>
              <DSChip
                {...getTaskChipProps(task.taskType)}
                accessibilityLabel={`Task type: ${task.taskType}`}
              />
              {task.timeEstimate ? <DSChip {...getTimeEstimateChipProps(task.timeEstimate)} /> : null}
            </View>
          </View>
        </View>
      )}
    </ProgramBaseCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: DSGrid[24] },
  content: { flex: 1, justifyContent: 'space-between' },
  foot: { gap: DSGrid[16] },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: DSGrid[8] },
});
