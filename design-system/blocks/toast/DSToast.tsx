import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';

import { AnimationCurveEaseInOut, AnimationDurationOnMount, useNativeDriver } from '../../motion/timings';
import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { hexToRGBA } from '../screen/hex-to-rgba';
import { DSText } from '../text/DSText';
import { useMeasureScale } from '../text/use-measure-scale';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { AnimatedToastContainer, NOT_VISIBLE, VISIBLE } from './AnimatedToastContainer';
import { ToastCTAs, type ToastCTA } from './ToastCTAs';

/** At the normal font size. Enlarged texts get more lines. */
const MOST_LINES = 3;

type Timer = ReturnType<typeof setTimeout>;

interface Props {
  message?: string;
  icon?: IconName;
  CTA1?: ToastCTA;
  CTA2?: ToastCTA;
  /** Milliseconds until the toast disappears. If null, it stays. Default: 2500, or 3500 with actions. */
  timeout?: number | null;
  /** Called once the toast has faded out. The caller has to remove it then. */
  onDismiss?: () => void;
  position?: 'top' | 'bottom';
  /** If true, leaves room for the tab bar. */
  isCurrentScreenTab?: boolean;
}

/** A short message that disappears by itself. Later changes of `timeout` and `onDismiss` are ignored. */
export function DSToast({
  message,
  icon,
  CTA1,
  CTA2,
  timeout,
  onDismiss,
  position = 'bottom',
  isCurrentScreenTab = false,
}: Props) {
  const [animationState] = useState(() => new Animated.Value(NOT_VISIBLE));
  const hasActions = Boolean(CTA1 ?? CTA2);

  const [life] = useState({
    timeout: timeout === undefined ? (hasActions ? 3500 : 2500) : timeout,
    onDismiss,
  });
  const leaving = useRef<Timer>(undefined);
  const chosenAction = useRef<ToastCTA['onPress']>(undefined);

  const moveTo = (state: number) =>
    Animated.timing(animationState, {
      toValue: state,
      duration: AnimationDurationOnMount,
      easing: AnimationCurveEaseInOut,
      useNativeDriver,
    }).start();

  const dismiss = () => {
    if (leaving.current) return;
    moveTo(NOT_VISIBLE);
    leaving.current = setTimeout(() => {
      life.onDismiss?.();
      act();
    }, AnimationDurationOnMount);
  };
  const act = () => {
    const action = chosenAction.current;
    chosenAction.current = undefined;
    action?.();
  };

  // An action still runs if the toast is already fading out when the member presses it.
  const handlePress = (onPress: ToastCTA['onPress']) => {
    chosenAction.current ??= onPress;
    dismiss();
  };

  useEffect(() => {
    moveTo(VISIBLE);
    const staying = life.timeout ? setTimeout(dismiss, life.timeout) : undefined;
    return () => {
      clearTimeout(staying);
      clearTimeout(leaving.current);
      // If another toast replaces this one before it has faded out, the chosen action runs now.
      act();
    };
    // Runs only when the toast is mounted.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  return (
    <AnimatedToastContainer
      animationState={animationState}
      position={position}
      isCurrentScreenTab={isCurrentScreenTab}
    >
      <DSRow style={styles.card}>
        <DSRow style={styles.message}>
          {icon ? (
            <View style={styles.icon}>
              <DSIcon name={icon} size="s" color="surfacePrimary" />
            </View>
          ) : null}
          <View accessibilityRole="alert" style={[styles.text, icon && !hasActions && styles.balance]}>
            <DSText
              typography="p3Light"
              color="textInverse"
              numberOfLines={Math.round(MOST_LINES * useMeasureScale())}
            >
              {message}
            </DSText>
          </View>
        </DSRow>
        {hasActions ? <ToastCTAs CTA1={CTA1} CTA2={CTA2} handlePress={handlePress} /> : null}
      </DSRow>
    </AnimatedToastContainer>
  );
}

/** Slightly transparent. The blur keeps text behind the toast from showing through. */
const smokedGlass = {
  backdropFilter: 'blur(12px)',
  backgroundColor: hexToRGBA(DSColors.surfaceInverse, 0.9),
} as ViewStyle;

const styles = StyleSheet.create({
  card: {
    ...smokedGlass,
    borderRadius: DSBorderRadius[8],
    flexWrap: 'wrap',
    padding: DSGrid[16],
    rowGap: DSGrid[12],
    width: '100%',
  },
  // If the actions leave less room than this for the message, they move below it.
  message: { flexBasis: '70%', flexGrow: 1, flexShrink: 1 },
  icon: { justifyContent: 'center', paddingRight: DSGrid[8] },
  text: { flexShrink: 1, justifyContent: 'center' },
  balance: { marginRight: DSGrid[32] },
});
