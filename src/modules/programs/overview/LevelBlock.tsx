import { DSGrid, DSRenderHtml, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { ProgramNextTaskCard } from '~/shared/programs/ProgramNextTaskCard';
import { ProgramTaskCard } from '../ProgramTaskCard';
import { selectActiveLevelIndex, selectLevelByIndex, selectProgramLevels } from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';

/** Shows a level with its tasks. For the active level, shows the next task first. */
export function LevelBlock({ selectedLevelIndex }: { selectedLevelIndex: number }) {
  const level = useSelector(selectLevelByIndex(selectedLevelIndex));
  const hasLevels = (useSelector(selectProgramLevels)?.length ?? 0) > 1;
  const isActive = useSelector(selectActiveLevelIndex) === selectedLevelIndex;
  return (
    <View style={styles.block}>
      <View style={styles.section}>
        <DSRenderHtml typography="p1Regular">{level?.title ?? ''}</DSRenderHtml>
        <DSRenderHtml typography="p2Light" color="textSecondary">
          {level?.unlockedDescription ?? ''}
        </DSRenderHtml>
      </View>
      {isActive ? <ProgramNextTaskCard analyticsSource="program_overview" /> : null}
      <View style={styles.tasks}>
        <DSText typography="p1Regular" accessibilityRole="header" style={styles.heading}>
          {hasLevels
            ? t('programs.overview-block.level-overview-title', { level: selectedLevelIndex + 1 })
            : t('programs.overview-block.all-tasks-title')}
        </DSText>
        {level?.tasks.map(({ taskId, title, taskType, status, image }) => (
          <ProgramTaskCard
            key={taskId}
            taskId={taskId}
            levelId={level.levelId}
            title={title}
            taskType={taskType}
            status={status}
            imageUrl={image?.src}
            analyticsSource="program_overview"
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: DSGrid[32] },
  section: { gap: DSGrid[8] },
  tasks: { gap: DSGrid[8] },
  heading: { marginBottom: DSGrid[8] },
});
