import { DSBorderRadius, DSCard, DSColors, DSGrid, DSIcon, DSText } from 'design-system';
import type { DSRoundButtonProps } from 'design-system/blocks/buttons/DSRoundButton';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ProgramTaskStatus, ProgramTaskType } from '~/domain/programs/program-types';
import {
  selectActiveLevelIndex,
  selectLevelsOnly,
  selectProgramBaseAnalyticsData,
  selectProgramStatus,
} from '~/store/slices/program';
import { getTaskChipProps } from '~/shared/programs/chips';
import { ProgramBaseCard } from '~/shared/programs/ProgramBaseCard';
import { useNavigateToTask } from '~/shared/programs/use-navigate-to-task';
import { skipRerender } from '~/shared/programs/program-types';

interface Props {
  title?: string;
  taskType: ProgramTaskType;
  taskId: string;
  levelId: string;
  status: ProgramTaskStatus;
  imageUrl?: string;
  analyticsSource?: 'program_overview';
  /** Replaces the default action, which opens the task. */
  onPress?: () => void;
  isBorderVisible?: boolean;
  shouldShowRightIcon?: boolean;
  isPressable?: boolean;
}

const rightIcons: Record<ProgramTaskStatus, Pick<DSRoundButtonProps, 'iconName' | 'variant'>> = {
  NOT_STARTED: { iconName: 'LockRound', variant: 'quinary' },
  IN_PROGRESS: { iconName: 'BigArrowRight', variant: 'quinary' },
  COMPLETED: { iconName: 'Tick', variant: 'secondary' },
  SKIPPED: { iconName: 'Tick', variant: 'secondary' },
};

/** A card for one task of the programme. */
export function ProgramTaskCard({
  title = '',
  taskType,
  taskId,
  levelId,
  status,
  imageUrl,
  analyticsSource,
  onPress,
  isBorderVisible = true,
  shouldShowRightIcon = true,
  isPressable = true,
}: Props) {
  const level = 1 + (useSelector(selectActiveLevelIndex, skipRerender) ?? 0);
  const numberOfLevels = useSelector(selectLevelsOnly, skipRerender)?.length ?? 1;
  const program_state = useSelector(selectProgramStatus, skipRerender);
  const base = useSelector(selectProgramBaseAnalyticsData, skipRerender);
  const openTask = useNavigateToTask({ levelId, taskId });

  const openFromOverview = () => {
    if (analyticsSource) {
      analyticsService.track({
        type: 'program_overview_screen_tapped',
        user_level: level,
        total_program_levels: numberOfLevels,
        program_state,
        tap_location: title,
        ...base,
      });
    }
    openTask();
  };
  const isLocked = status === 'NOT_STARTED';
  const { text, leftIconName } = getTaskChipProps(taskType);

  return (
    <ProgramBaseCard
      backgroundColor="transparent"
      borderRadius={DSBorderRadius[8]}
      accessible
      accessibilityLabel={`${title}, task type: ${taskType}`}
      aria-disabled={isLocked}
      onPress={isPressable && !isLocked ? (onPress ?? openFromOverview) : undefined}
      style={isBorderVisible && styles.bordered}
    >
      <View style={styles.untouchable} aria-hidden>
        <DSCard
          imageSource={imageUrl ? { uri: imageUrl } : undefined}
          title={title}
          isDisabled={isLocked}
          body={
            <View style={styles.type}>
              <DSIcon name={leftIconName} size="xs" color="textSecondary" />
              <DSText typography="p3Regular" color="textSecondary">
                {text}
              </DSText>
            </View>
          }
          rightIconButton={shouldShowRightIcon ? { ...rightIcons[status], accessible: false } : undefined}
        />
      </View>
    </ProgramBaseCard>
  );
}

const styles = StyleSheet.create({
  bordered: { borderColor: DSColors.borderSecondary, borderWidth: 1, padding: DSGrid[4] },
  untouchable: { pointerEvents: 'none' },
  type: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[4] },
});
