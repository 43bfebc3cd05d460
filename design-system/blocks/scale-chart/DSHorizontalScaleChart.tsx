import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { ColoredBand } from './ColoredBand';
import { ColoredIndicator } from './ColoredIndicator';
import { ColoredLabel } from './ColoredLabel';

export interface Band {
  start: number;
  end: number;
  color: ColorRole;
  /** Default: `start`. */
  label?: string;
}

interface Props {
  /** Each begins where the one before it ends. */
  bands: readonly Band[];
  value: number;
  /** Text in the bubble above the value, such as "62 points". */
  label: string;
}

/** Marks a value on a scale of coloured bands. */
export function DSHorizontalScaleChart({ bands, value, label }: Props) {
  if (bands.length === 0) return null;
  const min = Math.min(...bands.map(({ start }) => start));
  const max = Math.max(...bands.map(({ end }) => end));
  const isOverflowing = value > max;

  const valueBand = isOverflowing
    ? bands.at(-1)
    : bands.find(({ start, end }) => start <= value && (value < end || end === max));
  const color = valueBand && DSColors[valueBand.color];
  const position = (Math.min(value, max) - min) / (max - min);

  const drawBands = (shown: readonly Band[]) =>
    shown.map((band) => (
      // The width depends only on the band's part of the scale, not on its label.
      <View key={band.start} style={{ flex: band.end - band.start }}>
        <View style={shown.length > 1 && styles.bandAmongOthers}>
          <ColoredBand
            color={DSColors[band.color]}
            label={band.label ?? String(band.start)}
            hasRoundedLeftBorder={band === bands[0]}
            hasRoundedRightBorder={band === bands.at(-1)}
          />
        </View>
      </View>
    ));

  return (
    <View style={styles.chart}>
      <ColoredLabel color={color} label={label} position={position} />
      <View>
        {isOverflowing ? (
          <DSRow style={styles.strip}>
            <DSRow style={styles.half}>{drawBands(bands.slice(0, -1))}</DSRow>
            <DSRow style={[styles.half, styles.overflow]}>{drawBands(bands.slice(-1))}</DSRow>
          </DSRow>
        ) : (
          <DSRow style={styles.strip}>{drawBands(bands)}</DSRow>
        )}
        <ColoredIndicator indicatorColor={color} position={position} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: DSGrid[8], width: '100%' },
  strip: { paddingTop: DSGrid[4] },
  half: { flex: 1 },
  overflow: { paddingLeft: DSGrid[2] },
  bandAmongOthers: { marginHorizontal: DSGrid[2] },
});
