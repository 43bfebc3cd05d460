import { DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { DSMinimumScreenBottomPadding } from 'design-system/legacy/screen/DSScreen';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  /** Room for the bar that lies over the page. */
  paddingTop?: number;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Stays in view below the content. */
  footer?: ReactNode;
}

/** What every page of the onboarding stands on. */
export function PageFrame({ paddingTop = 0, contentStyle, children, footer }: Props) {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = Math.max(DSMinimumScreenBottomPadding, bottom);
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop }, contentStyle]}
      >
        {children}
      </ScrollView>
      {footer ? <View style={[styles.footer, { paddingBottom }]}>{footer}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  footer: {
    alignSelf: 'center',
    gap: DSGrid[12],
    maxWidth: 480,
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingTop: DSGrid[8],
    width: '100%',
  },
  page: { flex: 1 },
});
