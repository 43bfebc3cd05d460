import { DSColors, DSIcon, DSRow } from 'design-system';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import type { AdviceDailyValue } from '~/services/insights/types';

import { getBandColorForType } from './advice-rules';

/** A bar chart of the daily values. Days without a value show as a dot. */
export function DailyBreakdownGraph({ days }: { days: readonly AdviceDailyValue[] }) {
  const most = Math.max(0, ...days.map(({ value }) => value));
  return (
    <DSRow style={styles.bars}>
      {days.map(({ date, value, type }) => (
        <View
          key={date}
          style={[
            styles.bar,
            {
              backgroundColor: DSColors[type ? getBandColorForType(type) : 'surfaceQuaternary'],
              height: `${most > 0 ? (100 * value) / most : 0}%`,
            },
          ]}
        />
      ))}
    </DSRow>
  );
}

const RADII = [44, 34, 24];

interface RingsProps {
  plants: number;
  target: number;
  color: string;
}

/**
 * A ring that fills up until the member reaches the target. Beyond the target, a second and a third ring fill
 * up.
 */
export function ImprovePlantDiversityChart({ plants, target, color }: RingsProps) {
  const rounds = target > 0 ? plants / target : 1;
  const isSmall = rounds > 2;
  return (
    <View style={styles.rings}>
      <Svg width={44} height={44} viewBox="0 0 100 100">
        <Circle
          cx={50}
          cy={50}
          r={RADII[0]}
          fill="none"
          stroke={DSColors.surfaceQuaternary}
          strokeWidth={8}
        />
        {RADII.map((radius, inner) => {
          const length = 2 * Math.PI * radius;
          const completion = Math.min(1, rounds - inner);
          return completion > 0 ? (
            <Circle
              key={radius}
              cx={50}
              cy={50}
              r={radius}
              fill="none"
              stroke={color}
              strokeWidth={8}
              strokeLinecap="round"
              strokeDasharray={[length, length]}
              strokeDashoffset={length * (1 - completion)}
              transform="rotate(-90 50 50)"
            />
          ) : null;
        })}
      </Svg>
      {rounds >= 1 ? (
        <View style={styles.tick}>
          <DSIcon name="Tick" size={isSmall ? 'xs' : 's'} />
        </View>
      ) : null}
    </View>
  );
}

const BAR_WIDTH = 4;

const styles = StyleSheet.create({
  bars: { alignItems: 'flex-end', gap: BAR_WIDTH, height: 40 },
  bar: { borderRadius: BAR_WIDTH / 2, minHeight: BAR_WIDTH, width: BAR_WIDTH },
  rings: { height: 44, width: 44 },
  tick: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
