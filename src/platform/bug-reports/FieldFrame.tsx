import { ScaledText } from 'design-system/base/ScaledText';
import { DSGrid } from 'design-system/blocks/tokens/spacing';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BugReportTheme } from './index';

interface Props {
  theme: BugReportTheme;
  label: string;
  children: ReactNode;
}

/** Shows a field of the form below its label. */
export const FieldFrame = ({ theme, label, children }: Props) => (
  <View style={styles.field}>
    <ScaledText style={[styles.label, { color: theme.secondaryTextColor, fontFamily: theme.fontFamilyBold }]}>
      {label}
    </ScaledText>
    {children}
  </View>
);

/** Returns the style of the boxes in the form, such as text fields. */
export const boxOf = (theme: BugReportTheme) =>
  ({
    backgroundColor: theme.secondaryBackgroundColor,
    borderColor: theme.outlineColor,
    borderRadius: DSGrid[8],
    borderWidth: 1,
    padding: DSGrid[12],
  }) as const;

export const textOf = (theme: BugReportTheme) =>
  ({ color: theme.textColor, fontFamily: theme.fontFamilyMedium, fontSize: 16, lineHeight: 22 }) as const;

const styles = StyleSheet.create({
  field: { gap: DSGrid[8] },
  label: { fontSize: 14, lineHeight: 18 },
});
