import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';

interface Props {
  color?: string;
  label: string;
  /** Position of the value, from 0 at the left end of the scale to 1 at the right end. */
  position: number;
}

/** A bubble with a text, centred above the ring. Near the ends of the chart, it moves inwards to fit. */
export function ColoredLabel({ color, label, position }: Props) {
  const [chartWidth, setChartWidth] = useState(0);
  const [width, setWidth] = useState(0);
  const left = Math.max(0, Math.min(position * chartWidth - width / 2, chartWidth - width));
  const isMeasured = chartWidth > 0 && width > 0;

  return (
    <View onLayout={(event) => setChartWidth(event.nativeEvent.layout.width)}>
      <View
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
        style={[
          styles.bubble,
          {
            backgroundColor: color ?? DSColors.surfaceInverse,
            opacity: isMeasured ? 1 : 0,
            transform: [{ translateX: left }],
          },
        ]}
      >
        <DSText typography="p3Regular" color={color ? 'textPrimary' : 'textInverse'}>
          {label}
        </DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    borderRadius: DSBorderRadius[8],
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[8],
  },
});
