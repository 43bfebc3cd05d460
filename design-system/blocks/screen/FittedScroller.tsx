import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { DSGrid } from '../tokens/spacing';
import { MoreBelow } from './FootFade';
import { useIsCut } from './use-is-cut';

interface Props {
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** As high as its content, as far as what holds it has room: then it scrolls, and a fade says that it goes on. */
export function FittedScroller({ contentContainerStyle, children }: Props) {
  const { isCut, scrollerProps } = useIsCut();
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
  // The last line can be scrolled out of the fade.
  aboveFade: { paddingBottom: DSGrid[24] },
  scroller: { flexGrow: 0, flexShrink: 1 },
});
