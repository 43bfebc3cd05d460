import { DSColors, DSScreenColumn } from 'design-system';
import { FootFade } from 'design-system/blocks/screen/FootFade';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PageFooter } from './PageFooter';

interface Props {
  /** Space at the top, for example for a bar that lies over the page. */
  paddingTop?: number;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Stays visible below the content, which scrolls. */
  footer?: ReactNode;
}

/** The layout of most onboarding pages: content that scrolls, and a footer. */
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
          <FootFade ground={DSColors.surfaceSecondary} />
          <PageFooter>{footer}</PageFooter>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  frame: { ...DSScreenColumn, flex: 1 },
  scroller: { flex: 1 },
});
