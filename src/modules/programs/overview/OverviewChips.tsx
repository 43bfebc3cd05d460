import { DSChip, DSColors, DSGrid } from 'design-system';
import { GaugeRing } from 'design-system/blocks/gauges/GaugeRing';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { ProgramLevelStatus } from '~/domain/programs/program-types';
import { selectLevelsOnly, selectProgramStatus } from '~/store/slices/program';

interface Props {
  timeEstimate?: string;
  numberOfLevels?: number;
  selectedLevel: number;
  onPressLevel: (index: number) => void;
}

const icons: Record<ProgramLevelStatus, IconName> = {
  COMPLETED: 'Tick',
  IN_PROGRESS: 'Play',
  NOT_STARTED: 'LockSquare',
};

/** Before the start, how long the programme is; then its levels. */
export function OverviewChips({ timeEstimate = '', numberOfLevels = 0, selectedLevel, onPressLevel }: Props) {
  const status = useSelector(selectProgramStatus);
  const levels = useSelector(selectLevelsOnly) ?? [];
  const row = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  useEffect(() => {
    row.current?.scrollTo({ x: (places.current[selectedLevel] ?? 0) - DSGrid[16] });
  }, [selectedLevel]);

  const hasStarted = status === 'IN_PROGRESS' || status === 'COMPLETED';
  if (hasStarted && levels.length <= 1) return null;
  const look = { size: 'M', unselectedColor: 'surfaceSecondary' } as const;
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {hasStarted ? (
        levels.map(({ levelId, status: levelStatus, levelProgress }, index) => {
          const isActive = status === 'IN_PROGRESS' && levelStatus === 'IN_PROGRESS';
          return (
            <DSChip
              key={levelId}
              {...look}
              text={`Level ${index + 1}`}
              isSelected={status === 'IN_PROGRESS' && index === selectedLevel}
              isDisabled={status === 'IN_PROGRESS' && levelStatus === 'NOT_STARTED'}
              leftIconName={isActive ? undefined : icons[levelStatus]}
              leftComponent={isActive ? <LevelRing progress={levelProgress} /> : undefined}
              onPress={() => onPressLevel(index)}
            />
          );
        })
      ) : (
        <>
          <DSChip {...look} text={timeEstimate} leftIconName="Time" />
          <DSChip
            {...look}
            text={numberOfLevels === 1 ? '1 Level' : `${numberOfLevels} Levels`}
            leftIconName="List"
          />
        </>
      )}
    </ScrollView>
  );
}

const LevelRing = ({ progress }: { progress: number }) => (
  <GaugeRing
    isClosed
    side={16}
    thickness={2}
    trackColor={DSColors.surfaceQuaternary}
    color={DSColors.primaryBrandDefault}
    fill={progress}
  />
);

const styles = StyleSheet.create({ chips: { gap: DSGrid[12] } });
