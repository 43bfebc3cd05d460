import { DSChip, DSColors, DSGrid, DSScreenColumn } from 'design-system';
import { GaugeRing } from 'design-system/blocks/gauges/GaugeRing';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import type { Motion } from 'design-system/motion/motion';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSelector } from 'react-redux';

import type { ProgramLevelStatus, ProgramStatus } from '~/domain/programs/program-types';
import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import { CrossFade } from '~/shared/animation/CrossFade';
import { selectActiveLevelIndex, selectLevelsOnly, selectProgramStatus } from '~/store/slices/program';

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

/**
 * Shows a row of chips about the programme. When the programme starts or ends, animates the change to another
 * row.
 */
export function OverviewChips(props: Props) {
  const status = useSelector(selectProgramStatus);
  const [firstStatus] = useState(status);
  const hasChanged = status !== firstStatus;
  return (
    <CrossFade
      id={status}
      enter={hasChanged ? comeIn : {}}
      leave={sinkAway}
      pause={hasChanged ? PAUSE_MS : 0}
    >
      <ChipRow {...props} status={status} />
    </CrossFade>
  );
}

const PAUSE_MS = 800;
const sinkAway: Motion = {
  opacity: [1, { to: 0, lasts: 500 }],
  translateY: [0, { to: DSGrid[24], lasts: 500 }],
};
const comeIn: Motion = { translateX: [DSScreenColumn.maxWidth, { to: 0, lasts: 500 }] };

interface RowProps extends Props {
  status: ProgramStatus;
}

/** Before the start, shows the duration and the number of levels. Afterwards, shows the levels. */
function ChipRow({ status, timeEstimate = '', numberOfLevels = 0, selectedLevel, onPressLevel }: RowProps) {
  const levels = useSelector(selectLevelsOnly) ?? [];
  const { row, measureLevel } = useActiveLevelInView();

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
            <View key={levelId} onLayout={measureLevel(index)}>
              <DSChip
                {...look}
                text={`Level ${index + 1}`}
                isSelected={status === 'IN_PROGRESS' && index === selectedLevel}
                isDisabled={status === 'IN_PROGRESS' && levelStatus === 'NOT_STARTED'}
                leftIconName={isActive ? undefined : icons[levelStatus]}
                leftComponent={isActive ? <LevelRing progress={levelProgress} /> : undefined}
                onPress={() => onPressLevel(index)}
              />
            </View>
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

/** Scrolls the row to the active level when it opens, and when the member reaches the next level. */
function useActiveLevelInView() {
  const activeLevel = useSelector(selectActiveLevelIndex) ?? 0;
  const row = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  const show = useCallback(() => {
    const place = places.current[activeLevel];
    if (place === undefined) return;
    row.current?.scrollTo({ x: Math.max(0, place - DSGrid[16]), animated: !prefersReducedMotion() });
  }, [activeLevel]);
  useEffect(show, [show]);

  return {
    row,
    measureLevel: (index: number) => (event: LayoutChangeEvent) => {
      places.current[index] = event.nativeEvent.layout.x;
      if (index === activeLevel) show();
    },
  };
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
