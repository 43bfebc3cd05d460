import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  TextInput as PlatformTextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { useScaledTextStyle } from '../../base/font-scale';
import { DSText } from '../text/DSText';
import { DEFAULT_MAX_FONT_SIZE_MULTIPLIER } from '../text/text-style';
import { useMeasureScale } from '../text/use-measure-scale';
import { colorPalette, DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';

interface Props extends TextInputProps {
  ref?: Ref<PlatformTextInput>;
  label?: string;
  error?: string;
  /** If true, there is always room for an error, so that nothing moves when one appears. */
  reserveSpaceForError?: boolean;
  lineColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** An underlined field with a label above it. */
export function TextInput({
  label,
  error,
  reserveSpaceForError = false,
  lineColor = DSColors.textPrimary,
  containerStyle,
  accessibilityLabel = label,
  style,
  children,
  ...inputProps
}: Props) {
  const { fontFamily, fontSize } = DSTypography.p2Light;
  const color = error ? colorPalette.system.red[300] : DSColors.textPrimary;
  const textStyle = useScaledTextStyle([{ color, fontFamily, fontSize }, style], {
    maxFontSizeMultiplier: DEFAULT_MAX_FONT_SIZE_MULTIPLIER,
    ...inputProps,
  });
  const errorHeight = DSTypography.p4Light.lineHeight * useMeasureScale();
  return (
    <View style={containerStyle}>
      {label ? (
        <DSText typography="p4Light" color="textSecondary">
          {label}
        </DSText>
      ) : null}
      <PlatformTextInput
        maxFontSizeMultiplier={DEFAULT_MAX_FONT_SIZE_MULTIPLIER}
        placeholderTextColor={DSColors.textSecondary}
        {...inputProps}
        accessibilityLabel={accessibilityLabel}
        style={[styles.input, textStyle]}
      />
      <View style={[styles.line, { backgroundColor: lineColor }]} />
      {error || reserveSpaceForError ? (
        <View style={[styles.error, { minHeight: errorHeight }]}>
          <DSText typography="p4Light" color="textFailure" accessibilityRole="alert">
            {error}
          </DSText>
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  input: { marginVertical: DSGrid[8] },
  line: { height: 1, width: '100%' },
  error: { marginBottom: DSGrid[8] },
});
