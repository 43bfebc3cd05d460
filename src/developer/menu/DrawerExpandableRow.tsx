import { DSColumn, DSGrid, DSIcon, DSText, Touchable } from 'design-system';
import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  label: string;
  /** The weight of the label. */
  labelStyle?: 'Regular' | 'Light';
  /** Style of the header. */
  style?: StyleProp<ViewStyle>;
  /** The rows of the section. */
  children: ReactNode;
}

/** A section of the developer menu; closed each time that the menu opens. */
export function DrawerExpandableRow({ label, labelStyle = 'Regular', style, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <DSColumn>
      <Touchable
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={DSGrid[8]}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.header, style]}
      >
        <DSIcon
          name={isOpen ? 'ArrowDownSmallCentreAligned' : 'ArrowRightSmallCentreAligned'}
          size="m"
          color="textPrimary"
        />
        <DSText typography={`p2${labelStyle}`} accessibilityRole="none" style={styles.label}>
          {label}
        </DSText>
      </Touchable>
      {isOpen ? <DSColumn style={styles.rows}>{children}</DSColumn> : null}
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[16] },
  label: { flexShrink: 1 },
  rows: { gap: DSGrid[16], paddingLeft: DSGrid[24], paddingTop: DSGrid[16] },
});
