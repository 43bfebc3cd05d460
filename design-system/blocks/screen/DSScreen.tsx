import { useMemo, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  StatusBar,
  StyleSheet,
  View,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DSColors, type ColorRole } from '../tokens/colors';
import { DSDefaultScreenHorizontalPadding, DSGrid, DSScreenColumn } from '../tokens/spacing';
import { FootFade, MoreBelow } from './FootFade';
import { BackgroundColor } from './background-color';
import { OverlayHeaderContainer } from './OverlayHeaderContainer';
import { ScreenFoot } from './ScreenFoot';
import { trackScroll, type ScrollHandler, type ScrollOffset } from './scroll-offset';
import { ShadowedHeaderContainer } from './ShadowedHeaderContainer';
import { useOverflow } from './use-overflow';

export const DSMinimumScreenBottomPadding = DSGrid[24];

interface Props {
  children?: ReactNode;
  /** Shown above the body. It gets a shadow when the body scrolls. */
  stickyHeader?: ReactNode;
  /** Below the body. */
  stickyFooter?: ReactNode;
  /** Covers the top of the body. */
  overlayHeader?: ReactNode;
  enableOverlayHeaderShadow?: boolean;
  /** If true, the body doesn't scroll. For screens that always fit, or that contain a list of their own. */
  scrollDisabled?: boolean;
  /** If false, the body has no padding at the sides and is as wide as the window. */
  horizontalPadding?: boolean;
  backgroundColor?: ColorRole;
  headerBackgroundColor?: ColorRole;
  /** Colour into which the body fades at the bottom. Default: the background. */
  fadeColor?: string;
  statusBarStyle?: 'dark-content' | 'light-content';
  keyboardAvoiding?: boolean;
  keyboardAvoidingBehavior?: 'height' | 'position' | 'padding';
  disableInsets?: boolean;
  onScroll?: ScrollHandler;
  innerRef?: Ref<ScrollView>;
  /** Lets members reload the content by pulling the body down. */
  refreshControl?: ScrollViewProps['refreshControl'];
  keyboardShouldPersistTaps?: 'always' | 'handled';
  stickyHeaderIndices?: number[];
  /** Scroll offset of the screen's own list. Only used with `scrollDisabled`. */
  scrollY?: ScrollOffset;
}

/**
 * The frame of a screen. It doesn't add the safe area at the top: the header or the content has to do that.
 */
export function DSScreen({
  children,
  stickyHeader,
  stickyFooter,
  overlayHeader,
  enableOverlayHeaderShadow = true,
  scrollDisabled = false,
  horizontalPadding = true,
  backgroundColor = 'surfacePrimary',
  headerBackgroundColor = backgroundColor,
  fadeColor = DSColors[backgroundColor],
  statusBarStyle = 'dark-content',
  keyboardAvoiding = true,
  keyboardAvoidingBehavior = scrollDisabled ? 'position' : 'height',
  disableInsets = false,
  onScroll,
  innerRef,
  refreshControl,
  keyboardShouldPersistTaps = keyboardAvoiding ? 'handled' : 'always',
  stickyHeaderIndices,
  scrollY,
}: Props) {
  const [ownOffset] = useState(() => new Animated.Value(0));
  // If `onScroll` already tracks the offset, the header uses the same value.
  const scrollHandler = useMemo(
    () => (onScroll?.scrollY ? onScroll : trackScroll(ownOffset, onScroll)),
    [onScroll, ownOffset],
  );
  const headerOffset = scrollDisabled ? (scrollY ?? ownOffset) : (scrollHandler.scrollY ?? ownOffset);

  const insets = useSafeAreaInsets();
  const ground = DSColors[backgroundColor];
  const sides = horizontalPadding ? styles.padded : undefined;
  const paddingBottom = disableInsets ? 0 : Math.max(DSMinimumScreenBottomPadding, insets.bottom);
  const { isCut, scrollerProps } = useOverflow(paddingBottom);
  const hasFade = isCut && fadeColor !== DSColors.transparent;

  return (
    <View style={[styles.screen, { backgroundColor: ground }]}>
      <StatusBar animated translucent backgroundColor="transparent" barStyle={statusBarStyle} />
      {overlayHeader ? (
        <OverlayHeaderContainer isShadowEnabled={enableOverlayHeaderShadow}>
          <View style={DSScreenColumn}>{overlayHeader}</View>
        </OverlayHeaderContainer>
      ) : null}
      {stickyHeader ? (
        <ShadowedHeaderContainer scrollY={headerOffset} backgroundColor={headerBackgroundColor}>
          <View style={DSScreenColumn}>{stickyHeader}</View>
        </ShadowedHeaderContainer>
      ) : null}

      <KeyboardAvoidingView
        behavior={keyboardAvoidingBehavior}
        contentContainerStyle={styles.fill}
        enabled={keyboardAvoiding}
        style={styles.fill}
      >
        {scrollDisabled ? (
          <View style={[styles.fill, sides]}>
            <BackgroundColor value={ground}>{children}</BackgroundColor>
          </View>
        ) : (
          <Animated.ScrollView
            {...scrollSettings}
            {...scrollerProps}
            ref={innerRef}
            bounces={!!refreshControl}
            refreshControl={refreshControl}
            contentContainerStyle={[styles.scrollContent, sides, { paddingBottom }]}
            keyboardShouldPersistTaps={keyboardShouldPersistTaps}
            onScroll={scrollHandler}
            stickyHeaderIndices={stickyHeaderIndices}
          >
            {children}
          </Animated.ScrollView>
        )}

        {/* The footer is inside the `KeyboardAvoidingView`. Otherwise, the keyboard of a phone would cover
            the button of a form. */}
        {stickyFooter ? (
          <ScreenFoot style={[DSScreenColumn, sides, { paddingBottom }]}>
            {hasFade ? <FootFade ground={fadeColor} /> : null}
            {stickyFooter}
          </ScreenFoot>
        ) : hasFade ? (
          <MoreBelow ground={fadeColor} />
        ) : null}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Without this `zIndex`, phones would draw the screen's header over sheets beside the screen.
  screen: { flex: 1, zIndex: 0 },
  padded: { ...DSScreenColumn, paddingHorizontal: DSDefaultScreenHorizontalPadding },
  scrollContent: { flexGrow: 1 },
});

const scrollSettings: ScrollViewProps = {
  scrollEventThrottle: 16,
  showsVerticalScrollIndicator: false,
  style: styles.fill,
  testID: 'ScreenScrollview',
};
