import { StyleSheet, View, type TextProps } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import type { TypographyName } from '../tokens/typography';

interface Props {
  /** Where the fill starts and ends, in percent of the bar's width. */
  leftPercentage: number;
  rightPercentage: number;
  barColor?: ColorRole;
  backgroundBarColor?: ColorRole;
  height?: number;
  labelPosition?: 'below' | 'above' | 'inline';
  leftLabelText?: string;
  rightLabelText?: string;
  leftLabelTypography?: TypographyName;
  rightLabelTypography?: TypographyName;
  leftLabelColor?: ColorRole;
  rightLabelColor?: ColorRole;
  /** Width of the label, in points. Give several inline bars the same value to line them up. */
  leftLabelFixedWidth?: number;
  rightLabelFixedWidth?: number;
  /** Between the bar and the labels above or below it. */
  verticalSpacing?: number;
  onLeftLabelLayout?: TextProps['onLayout'];
  onRightLabelLayout?: TextProps['onLayout'];
}

/** A bar that is filled between two percentages, with optional labels. */
export function DSProgressBar({
  leftPercentage,
  rightPercentage,
  barColor,
  backgroundBarColor,
  height = DSGrid[4],
  labelPosition = 'below',
  leftLabelText,
  rightLabelText,
  leftLabelTypography = 'p4Light',
  rightLabelTypography = 'p4Light',
  leftLabelColor = 'textPrimary',
  rightLabelColor = 'textPrimary',
  leftLabelFixedWidth,
  rightLabelFixedWidth,
  verticalSpacing = DSGrid[2],
  onLeftLabelLayout,
  onRightLabelLayout,
}: Props) {
  const fill = { left: `${leftPercentage}%`, right: `${100 - rightPercentage}%` } as const;
  const bar = (
    <View
      testID="background-bar"
      style={[styles.bar, { backgroundColor: backgroundBarColor && DSColors[backgroundBarColor], height }]}
    >
      <View
        testID="foreground-bar"
        style={[styles.bar, styles.fill, fill, { backgroundColor: barColor && DSColors[barColor] }]}
      />
    </View>
  );
  const leftLabel = (
    <View style={[styles.label, { width: leftLabelFixedWidth || undefined }]}>
      <DSText typography={leftLabelTypography} color={leftLabelColor} onLayout={onLeftLabelLayout}>
        {leftLabelText}
      </DSText>
    </View>
  );
  const rightLabel = (
    <View style={[styles.label, styles.rightLabel, { width: rightLabelFixedWidth || undefined }]}>
      <DSText
        typography={rightLabelTypography}
        color={rightLabelColor}
        textAlign="right"
        onLayout={onRightLabelLayout}
      >
        {rightLabelText}
      </DSText>
    </View>
  );

  if (labelPosition === 'inline') {
    return (
      <DSRow style={styles.inline}>
        {leftLabelText ? leftLabel : null}
        <View style={styles.inlineBar}>{bar}</View>
        {rightLabelText ? rightLabel : null}
      </DSRow>
    );
  }
  return (
    <View
      style={{ flexDirection: labelPosition === 'above' ? 'column-reverse' : 'column', gap: verticalSpacing }}
    >
      {bar}
      <DSRow style={styles.labels}>
        {leftLabel}
        {rightLabel}
      </DSRow>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: DSBorderRadius[12] },
  fill: { bottom: 0, position: 'absolute', top: 0 },
  inline: { alignItems: 'center', gap: DSGrid[12] },
  inlineBar: { flex: 1, minWidth: DSGrid[64] },
  labels: { gap: DSGrid[8], justifyContent: 'space-between' },
  label: { alignItems: 'flex-start', flexShrink: 1 },
  rightLabel: { alignItems: 'flex-end' },
});
