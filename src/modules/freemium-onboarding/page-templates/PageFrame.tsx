import { DSColors, DSGrid, DSScreenColumn, hexToRGBA } from 'design-system';
import { LinearGradient } from 'design-system/legacy/utils/LinearGradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PageFooter } from './PageFooter';

interface Props {
  /** Room for the bar that lies over the page. */
  paddingTop?: number;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Stays in view below the content. */
  footer?: ReactNode;
}

/** What most pages of the onboarding stand on. */
export function PageFrame({ paddingTop = 0, contentStyle, children, footer }: Props) {
  return (
    <View style={styles.frame}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={[styles.content, { paddingTop }, contentStyle]}
      >
        {children}
      </ScrollView>
      {footer ? (
        <View>
          <LinearGradient colors={fade} style={styles.fade} />
          <PageFooter>{footer}</PageFooter>
        </View>
      ) : null}
    </View>
  );
}

const ground = DSColors.surfaceSecondary;
const fade = [hexToRGBA(ground, 0), ground];

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // Tells that there is more to scroll to.
  fade: {
    bottom: '100%',
    height: DSGrid[24],
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
  frame: { ...DSScreenColumn, flex: 1 },
  scroller: { flex: 1 },
});
