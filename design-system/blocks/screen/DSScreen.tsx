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
import { Ground } from './ground';
import { OverlayHeaderContainer } from './OverlayHeaderContainer';
import { ScreenFoot } from './ScreenFoot';
import { trackScroll, type ScrollHandler, type ScrollOffset } from './scroll-offset';
import { ShadowedHeaderContainer } from './ShadowedHeaderContainer';
import { useIsCut } from './use-is-cut';

export const DSMinimumScreenBottomPadding = DSGrid[24];

interface Props {
  children?: ReactNode;
  /** Above the body, with a shadow that grows while the body scrolls. */
  stickyHeader?: ReactNode;
  /** Below the body. */
  stickyFooter?: ReactNode;
  /** Over the top of the body. */
  overlayHeader?: ReactNode;
  enableOverlayHeaderShadow?: boolean;
  /** For a screen that fits, or that scrolls a list of its own. */
  scrollDisabled?: boolean;
  /** Without it the body reaches the edges of the window, however wide that is. */
  horizontalPadding?: boolean;
  backgroundColor?: ColorRole;
  headerBackgroundColor?: ColorRole;
  /** What the body fades into at its foot, where that isn't the background. */
  footColor?: string;
  statusBarStyle?: 'dark-content' | 'light-content';
  keyboardAvoiding?: boolean;
  keyboardAvoidingBehavior?: 'height' | 'position' | 'padding';
  disableInsets?: boolean;
  onScroll?: ScrollHandler;
  innerRef?: Ref<ScrollView>;
  /** Lets members pull the body down to read it anew. */
  refreshControl?: ScrollViewProps['refreshControl'];
  keyboardShouldPersistTaps?: 'always' | 'handled';
  stickyHeaderIndices?: number[];
  /** The offset of the screen's own list, where `scrollDisabled` is set. */
  scrollY?: ScrollOffset;
}

/** The frame of a screen. The top inset is left to whatever stands at its top. */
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
  footColor = DSColors[backgroundColor],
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
  // A handler that keeps the offset itself hears the same events: one value is enough.
  const scrollHandler = useMemo(
    () => (onScroll?.scrollY ? onScroll : trackScroll(ownOffset, onScroll)),
    [onScroll, ownOffset],
  );
  const headerOffset = scrollDisabled ? (scrollY ?? ownOffset) : (scrollHandler.scrollY ?? ownOffset);

  const insets = useSafeAreaInsets();
  const ground = DSColors[backgroundColor];
  const sides = horizontalPadding ? styles.padded : undefined;
  const paddingBottom = disableInsets ? 0 : Math.max(DSMinimumScreenBottomPadding, insets.bottom);
  const { isCut, scrollerProps } = useIsCut(paddingBottom);
  const hasFade = isCut && footColor !== DSColors.transparent;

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
            <Ground value={ground}>{children}</Ground>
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

        {/* It moves with the keyboard too, which lies over a phone's window, and would hide the button of a form. */}
        {stickyFooter ? (
          <ScreenFoot style={[DSScreenColumn, sides, { paddingBottom }]}>
            {hasFade ? <FootFade ground={footColor} /> : null}
            {stickyFooter}
          </ScreenFoot>
        ) : hasFade ? (
          <MoreBelow ground={footColor} />
        ) : null}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Its place in depth keeps its header in it, which a phone would draw over sheets beside the screen.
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
