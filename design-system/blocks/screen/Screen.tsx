import { useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  StatusBar,
  StyleSheet,
  View,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';
import { useSafeAreaInsets, type EdgeInsets } from 'react-native-safe-area-context';

import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { MoreBelow } from './FootFade';

export const ZeroEdgeInsets: EdgeInsets = { top: 0, left: 0, right: 0, bottom: 0 };

interface Props {
  children?: ReactNode;
  header?: ReactNode;
  /** Space on the left and right of the screen, including the header. */
  gutter?: number;
  /** Space above and below the body. A missing value defaults to the phone's own inset. */
  insets?: Partial<Pick<EdgeInsets, 'top' | 'bottom'>>;
  backgroundColor?: string;
  isScrollable?: boolean;
  scrollProps?: ScrollViewProps;
  onScroll?: ScrollViewProps['onScroll'];
  innerRef?: Ref<ScrollView>;
  stickyHeaderIndices?: number[];
  /** If true, the body can't be higher than the remaining space. */
  isFixedHeight?: boolean;
  isKeyboardAvoiding?: boolean;
  keyboardShouldPersistTaps?: 'always' | 'handled' | 'never';
  /** Shown below the body. It doesn't scroll. */
  bottomStickyView?: ReactNode;
  statusBarStyle?: 'dark-content' | 'light-content';
}

/** The old frame of a screen. Use `DSScreen` for new screens. */
export function Screen({
  children,
  header,
  gutter = DSGrid[16],
  insets,
  backgroundColor = DSColors.surfacePrimary,
  isScrollable = false,
  scrollProps,
  onScroll,
  innerRef,
  stickyHeaderIndices,
  isFixedHeight = false,
  isKeyboardAvoiding = false,
  keyboardShouldPersistTaps = isKeyboardAvoiding ? 'handled' : 'always',
  bottomStickyView,
  statusBarStyle = 'dark-content',
}: Props) {
  const safeArea = useSafeAreaInsets();
  const [headerHeight, setHeaderHeight] = useState(0);

  const bodyStyle = [
    isFixedHeight ? styles.fill : styles.body,
    { paddingTop: insets?.top ?? safeArea.top, paddingBottom: insets?.bottom ?? safeArea.bottom },
  ];
  const content = isKeyboardAvoiding ? (
    <KeyboardAvoidingView
      behavior="height"
      keyboardVerticalOffset={headerHeight}
      style={[styles.fill, { backgroundColor }]}
    >
      {children}
    </KeyboardAvoidingView>
  ) : (
    children
  );

  return (
    <View style={[styles.fill, { backgroundColor, paddingHorizontal: gutter }]}>
      <StatusBar animated translucent backgroundColor="transparent" barStyle={statusBarStyle} />
      {header ? (
        <View onLayout={(event) => setHeaderHeight(event.nativeEvent.layout.height)}>{header}</View>
      ) : null}
      {isScrollable ? (
        <>
          <Animated.ScrollView
            ref={innerRef}
            bounces={false}
            contentContainerStyle={bodyStyle}
            keyboardShouldPersistTaps={keyboardShouldPersistTaps}
            onScroll={onScroll}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            {...scrollProps}
            stickyHeaderIndices={stickyHeaderIndices}
            testID="ScreenScrollview"
          >
            {content}
          </Animated.ScrollView>
          <MoreBelow ground={backgroundColor} />
        </>
      ) : (
        <View style={bodyStyle}>{content}</View>
      )}
      {bottomStickyView}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, body: { flexGrow: 1 } });
