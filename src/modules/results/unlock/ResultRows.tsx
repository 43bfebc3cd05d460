import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSText, hexToRGBA, Moving } from 'design-system';
import { settlesAfter, spring } from 'design-system/motion/spring';
import { StyleSheet, View } from 'react-native';

import { triggerHeavyHaptic, triggerLightHaptic, triggerMediumHaptic } from '~/platform/haptics';
import type { ModularResultsType } from '~/store/slices/results-playback';
import '~/translations/en/results-loading';
import { t } from '~/translations/i18n';

import { useAfter } from './use-after';

interface Row {
  title: 'blood-fat-control' | 'blood-sugar-control' | 'microbiome-score';
  isAvailable: boolean;
}

const bloodFat: Row = { title: 'blood-fat-control', isAvailable: true };
const bloodSugar: Row = { title: 'blood-sugar-control', isAvailable: true };
const microbiome: Row = { title: 'microbiome-score', isAvailable: true };

const rowsOf: Record<ModularResultsType, Row[]> = {
  'all-results': [bloodFat, bloodSugar, microbiome],
  metabolic: [bloodFat, bloodSugar, { ...microbiome, isAvailable: false }],
  microbiome: [microbiome],
};

interface Props {
  type: ModularResultsType;
  isStarted: boolean;
  /** Called once the last row has appeared. */
  onEnd: () => void;
}

/** Reveals the results one after another. Results that are still to come have a lock. */
export function ResultRows({ type, isStarted, onEnd }: Props) {
  const rows = rowsOf[type];
  return (
    <View style={styles.rows}>
      {rows.map((row, index) => (
        <ResultRow
          key={row.title}
          {...row}
          index={index}
          isStarted={isStarted}
          onEnd={() => {
            const isLast = index === rows.length - 1;
            if (row.isAvailable) (isLast ? triggerHeavyHaptic : haptics[index])?.();
            if (isLast) onEnd();
          }}
        />
      ))}
    </View>
  );
}

const haptics = [triggerLightHaptic, triggerMediumHaptic];

function ResultRow({
  title,
  isAvailable,
  index,
  isStarted,
  onEnd,
}: Row & Omit<Props, 'type'> & { index: number }) {
  const contentStart = FIRST_ROW_MS + index * NEXT_ROW_MS + ROW_FADE_MS;
  useAfter(contentStart + (isAvailable ? TICK_RESTS_MS : 0), onEnd, isStarted);

  const name = t(`results-loading.results.${title}`);
  const state = isAvailable ? 'available' : 'not-available';
  const content = { isStarted, delay: contentStart };
  return (
    <Moving
      isStarted={isStarted}
      delay={contentStart - ROW_FADE_MS}
      motion={{ opacity: [0, { to: 1, lasts: ROW_FADE_MS }] }}
      accessible
      accessibilityLabel={`${name} - ${t(`results-loading.results.state.${state}`)}`}
      style={styles.row}
    >
      <Moving {...content} motion={{ opacity: fadeTo(isAvailable) }} style={styles.title}>
        <DSText typography="p1Regular" textAlign="center">
          {name}
        </DSText>
      </Moving>
      <Moving
        {...content}
        motion={{ opacity: fadeTo(isAvailable), scale: isAvailable ? spring(0, 1, 90, TICK_DAMPING) : [1] }}
        style={styles.badge}
      >
        <DSIcon name={isAvailable ? 'Tick' : 'LockSquare'} size="s" />
      </Moving>
    </Moving>
  );
}

const fadeTo = (isAvailable: boolean) => [0, { to: isAvailable ? 1 : 0.3, lasts: 500 }] as const;

const FIRST_ROW_MS = 300;
const NEXT_ROW_MS = 1500;
const ROW_FADE_MS = 300;
const TICK_DAMPING = 10;
const TICK_RESTS_MS = settlesAfter(TICK_DAMPING, 0.01);

const styles = StyleSheet.create({
  rows: { gap: DSGrid[12], marginBottom: DSGrid[32] },
  row: {
    alignItems: 'center',
    backgroundColor: hexToRGBA(DSColors.surfaceQuaternary, 0.8),
    borderRadius: DSBorderRadius.full,
    flexDirection: 'row',
    overflow: 'hidden',
    padding: DSGrid[8],
  },
  title: { flex: 1 },
  badge: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius.full, padding: DSGrid[8] },
});
