import {
  DSBackdrop,
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSRoundButton,
  DSScreenColumn,
  Touchable,
} from 'design-system';
import { FittedScroller } from 'design-system/blocks/screen/FittedScroller';
import { BackgroundColor } from 'design-system/blocks/screen/background-color';
import { AnimationCurveEaseInOut } from 'design-system/motion/timings';
import { travel } from 'design-system/motion/travel';
import { useGlide } from 'design-system/motion/use-glide';
import { useState } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DialogName } from '~/platform/layers/DialogName';
import { ModalLayer } from '~/platform/layers/ModalLayer';
import { UpperLayer } from '~/platform/layers/UpperLayer';
import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import type { BottomModalProps } from './BottomModal';
import { EXIT_MS, useSwipeDown } from './use-swipe-down';

const ENTRANCE_MS = 250;

interface Props extends BottomModalProps {
  /** Called when the sheet has left the screen. */
  onGone: () => void;
}

export function BottomSheet({
  isOpen,
  setIsOpen,
  onGone,
  name,
  children,
  shouldShowCloseButton = true,
  topRightButton,
  hasContentPadding = true,
  isHeightExtended = false,
  isScrollable = false,
  isBackdropPressToCloseDisabled = false,
  shouldCoverScreen = true,
  isStatusBarTranslucent = false,
  containerStyle,
}: Props) {
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const presence = useGlide(isOpen ? 1 : 0, {
    from: 0,
    duration: isOpen ? ENTRANCE_MS : EXIT_MS,
    easing: AnimationCurveEaseInOut,
    onArrival: () => !isOpen && onGone(),
  });
  const closeModal = () => setIsOpen(false);
  const swipe = useSwipeDown(closeModal);

  const content = (
    <Animated.View
      testID="BottomModal.childrenWrapper"
      style={[
        hasContentPadding && styles.padded,
        isHeightExtended && styles.fill,
        // The content fades in during the second half of the entrance.
        { opacity: presence.interpolate({ inputRange: [0.5, 1], outputRange: [0, 1] }) },
      ]}
    >
      {typeof children === 'function' ? children({ closeModal }) : children}
      <DialogName name={name} />
    </Animated.View>
  );
  const slide = presence.interpolate({ inputRange: [0, 1], outputRange: [travel(height), 0] });
  const { backgroundColor } = StyleSheet.flatten([styles.sheet, containerStyle]);
  const sheet = (
    <KeyboardAvoidingView testID="BottomModal.modal" behavior="padding" style={styles.screen}>
      <Animated.View
        {...(isScrollable ? undefined : swipe.panHandlers)}
        onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
        style={[
          styles.sheet,
          isHeightExtended && styles.extended,
          hasContentPadding && { paddingBottom: insets.bottom },
          containerStyle,
          prefersReducedMotion() && { opacity: presence },
          { transform: [{ translateY: Animated.add(slide, swipe.distance) }] },
        ]}
      >
        {topRightButton || shouldShowCloseButton ? (
          <View style={styles.topRow}>
            {topRightButton ?? (
              <DSRoundButton
                testID="BottomModal.closeButton"
                variant="quinary"
                size="m"
                iconName="CloseSmall"
                accessibilityLabel={t('toast.close')}
                onPress={closeModal}
              />
            )}
          </View>
        ) : null}
        {/* The content fades into the sheet's own background, not into that of the screen below. */}
        <BackgroundColor value={String(backgroundColor)}>
          {isHeightExtended ? content : <FittedScroller>{content}</FittedScroller>}
        </BackgroundColor>
      </Animated.View>
      <Animated.View style={[styles.backdrop, { opacity: presence }]}>
        <Touchable
          accessible={false}
          onPress={isBackdropPressToCloseDisabled ? undefined : closeModal}
          style={styles.fill}
        />
      </Animated.View>
    </KeyboardAvoidingView>
  );

  return shouldCoverScreen ? (
    <ModalLayer onLeave={closeModal} statusBarTranslucent={isStatusBarTranslucent}>
      {sheet}
    </ModalLayer>
  ) : (
    <UpperLayer onLeave={closeModal} isLeaving={!isOpen}>
      {sheet}
    </UpperLayer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Without this `zIndex`, phones put the backdrop behind the whole app, where it gets no touches.
  screen: { flex: 1, justifyContent: 'flex-end', zIndex: 0 },
  // Behind the sheet, but rendered after it, so that the sheet's first control gets the focus.
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: DSBackdrop, zIndex: -1 },
  sheet: {
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
    maxHeight: '90%',
    overflow: 'hidden',
    ...DSScreenColumn,
  },
  extended: { height: '90%' },
  topRow: { alignItems: 'flex-end', paddingHorizontal: DSGrid[16], paddingTop: DSGrid[16] },
  padded: { padding: DSGrid[16] },
});
