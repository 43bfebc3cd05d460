import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSSpacer } from '../layout/DSSpacer';
import { DSText } from '../text/DSText';
import type { DSTextDecorationLine } from '../text/text-style';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import type { TypographyName } from '../tokens/typography';

interface Props {
  isBusy: boolean;
  color: ColorRole;
  typography: TypographyName;
  text?: string;
  textDecorationLine?: DSTextDecorationLine;
  textIconSpacing?: number;
  iconName?: IconName;
}

/** The label and icon of a button, or what shows that it is at work. */
export function ButtonContent({
  isBusy,
  color,
  typography,
  text,
  textDecorationLine,
  textIconSpacing = DSGrid[8],
  iconName,
}: Props) {
  if (isBusy) {
    return (
      <View style={styles.spinner}>
        <ActivityIndicator color={DSColors[color]} />
      </View>
    );
  }
  return (
    <>
      {text ? (
        <DSText
          typography={typography}
          color={color}
          textDecorationLine={textDecorationLine}
          numberOfLines={1}
          shouldVerticalAlignCenter
          style={styles.text}
        >
          {text}
        </DSText>
      ) : null}
      {text && iconName ? <DSSpacer size={textIconSpacing} orientation="row" /> : null}
      {iconName ? <DSIcon name={iconName} size="s" color={color} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  spinner: { height: DSGrid[24], justifyContent: 'center' },
  text: { flexShrink: 1 },
});
