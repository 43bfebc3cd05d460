import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { DSGrid } from '../tokens/spacing';
import { MoreBelow } from './FootFade';
import { useOverflow } from './use-overflow';

interface Props {
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * As high as its content, if there is enough room. Otherwise it scrolls, and a fade at the bottom shows that
 * there is more.
 */
export function FittedScroller({ contentContainerStyle, children }: Props) {
  const { isCut, scrollerProps } = useOverflow();
  return (
    <>
      <ScrollView
        {...scrollerProps}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={[contentContainerStyle, isCut && styles.aboveFade]}
      >
        {children}
      </ScrollView>
      {isCut ? <MoreBelow /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  // Lets members scroll the last line out of the fade.
  aboveFade: { paddingBottom: DSGrid[24] },
  scroller: { flexGrow: 0, flexShrink: 1 },
});
