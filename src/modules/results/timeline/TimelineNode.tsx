import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  /** Position in the timeline. */
  type: 'top' | 'middle' | 'bottom';
  /** Whether this is the current stage. */
  isSelected: boolean;
  children: ReactNode;
}

/** A stage of the timeline, with lines to the stages above and below it. */
export const TimelineNode = ({ title, type, isSelected, children }: Props) => (
  <View style={styles.node}>
    {type === 'top' ? null : <View style={[styles.line, styles.lineAbove]} />}
    {type === 'bottom' ? null : <View style={[styles.line, styles.lineBelow]} />}
    <View accessible aria-current={isSelected ? 'step' : undefined} style={styles.head}>
      <View style={styles.ground}>
        <View style={styles.ring}>{isSelected ? <View style={styles.dot} /> : null}</View>
      </View>
      <DSText typography="p2Regular" accessibilityRole="header" style={styles.title}>
        {title}
      </DSText>
    </View>
    <View style={[styles.content, type !== 'bottom' && styles.contentAbove]}>{children}</View>
  </View>
);

const MARKER = 20;
const GROUND = MARKER + 8;
const DOT = MARKER - 8;
const round = { alignItems: 'center', borderRadius: DSBorderRadius.full, justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  node: { overflow: 'hidden', width: '100%' },
  line: { backgroundColor: DSColors.secondaryBrandDefault, left: 13, position: 'absolute', width: 1 },
  lineAbove: { height: DSGrid[16], top: 0 },
  lineBelow: { bottom: 0, top: DSGrid[16] },
  head: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8] },
  title: { flexShrink: 1 },
  // Hides the lines behind the marker.
  ground: { ...round, backgroundColor: DSColors.surfacePrimary, height: GROUND, width: GROUND },
  ring: {
    ...round,
    borderColor: DSColors.secondaryBrandDefault,
    borderWidth: 2,
    height: MARKER,
    width: MARKER,
  },
  dot: { ...round, backgroundColor: DSColors.secondaryBrandDefault, height: DOT, width: DOT },
  content: { marginLeft: MARKER + DSGrid[16], paddingTop: DSGrid[8] },
  contentAbove: { paddingBottom: DSGrid[24] },
});
