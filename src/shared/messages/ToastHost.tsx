import { AnimationDurationOnMount, useNativeDriver } from 'design-system/motion/timings';
import { travel } from 'design-system/motion/travel';
import { useEffect, useState, type FunctionComponent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenFrame } from '~/shared/navigation/ScreenFrame';

import { resetToastState, useShownToast, type ShownToast, type ToastConfig } from './toasts';

const DEFAULT_VISIBILITY_TIME = 4000;
const DEFAULT_TOP_OFFSET = 40;
const WAY_IN = 120;

/** Shows the toasts that have their own design, one at a time. */
export function ToastHost({ config }: { config: ToastConfig }) {
  const toast = useShownToast();
  if (!toast) return null;
  // `ScreenFrame` is outside `ToastLayer`, so the toast's time only starts when its code has loaded.
  return (
    <ScreenFrame key={toast.id} isOptional>
      <ToastLayer toast={toast} config={config} />
    </ScreenFrame>
  );
}

function usePassage({ id, visibilityTime = DEFAULT_VISIBILITY_TIME }: ShownToast) {
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(presence, { toValue, duration: AnimationDurationOnMount, useNativeDriver });
    move(1).start();
    const leaving = setTimeout(() => move(0).start(), visibilityTime);
    const gone = setTimeout(() => resetToastState(id), visibilityTime + AnimationDurationOnMount);
    return () => {
      clearTimeout(leaving);
      clearTimeout(gone);
    };
  }, [presence, id, visibilityTime]);
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [-travel(WAY_IN), 0] });
  return { opacity: presence, transform: [{ translateY }] };
}

function ToastLayer({ toast, config }: { toast: ShownToast; config: ToastConfig }) {
  const insets = useSafeAreaInsets();
  const top = Math.max(toast.topOffset ?? DEFAULT_TOP_OFFSET, insets.top);
  const Toast = config[toast.type] as FunctionComponent<typeof toast.props>;
  return (
    <Animated.View style={[styles.layer, { top }, usePassage(toast)]} aria-live="polite">
      <Toast {...toast.props} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    alignItems: 'center',
    elevation: 5,
    left: 0,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    zIndex: 1,
  },
});
