import { useFocusEffect } from '@react-navigation/native';
import { DSBorderRadius, DSColorPalette, DSColors, DSGrid, DSScreenColumn, DSText } from 'design-system';
import { IconVector } from 'design-system/base/IconVector';
import { IsPageInView } from 'design-system/blocks/stories/story-page-context';
import { useIconDrawing } from 'design-system/icons/icon-drawings';
import { useNativeDriver } from 'design-system/motion/timings';
import { use, useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

const RUN_MS = 700;

interface Props {
  /** From 0 to 100; absent when there is none. */
  score?: number;
  target?: number;
  /** Describes the target to screen readers. */
  targetLabel?: string;
  isScoreLoading?: boolean;
  scoreTitle?: string;
  scoreSubtitle?: string;
}

/** Shows a score on a half ring. A dot moves to the score while the number in the middle counts up. */
export function ImproveAverageScoreChart({
  score,
  target,
  targetLabel,
  isScoreLoading,
  scoreTitle,
  scoreSubtitle,
}: Props) {
  const { width } = useWindowDimensions();
  const ring = getRing(Math.min(width, DSScreenColumn.maxWidth) - 2 * DSGrid[32]);
  const position = useScorePosition(score, isScoreLoading);

  return (
    <View style={[styles.chart, { height: ring.height, width: ring.width }]}>
      <Svg width={ring.width} height={ring.height} style={StyleSheet.absoluteFill} aria-hidden>
        {BANDS.map(({ color }, index) => (
          <Circle
            key={color}
            cx={ring.centre.x}
            cy={ring.centre.y}
            r={ring.radius}
            fill="none"
            stroke={score === undefined ? NO_SCORE_COLOR : color}
            strokeWidth={7}
            strokeLinecap="round"
            strokeDasharray={[ring.arc, ring.circumference - ring.arc]}
            transform={`rotate(${ARCS_BEGIN + index * (ARC + GAP)} ${ring.centre.x} ${ring.centre.y})`}
          />
        ))}
      </Svg>
      <OnRing ring={ring} position={position}>
        {score === undefined ? (
          <View style={[styles.dot, { borderColor: NO_SCORE_COLOR }]} />
        ) : (
          BANDS.map((band) => (
            <Animated.View
              key={band.color}
              style={[
                styles.dot,
                { borderColor: band.color, opacity: position.interpolate(visibleIn(band)) },
              ]}
            />
          ))
        )}
      </OnRing>
      {target ? (
        <OnRing ring={ring} position={target}>
          <TargetMarker label={targetLabel} />
        </OnRing>
      ) : null}
      <View style={styles.texts}>
        {scoreTitle ? (
          <DSText typography="p3Light" color="textSecondary" textAlign="center" maxFontSizeMultiplier={1.5}>
            {scoreTitle}
          </DSText>
        ) : null}
        <CountedScore position={position} hasScore={score !== undefined} />
        {scoreSubtitle ? (
          <DSText typography="p3Light" color="textSecondary" textAlign="center" maxFontSizeMultiplier={1.5}>
            {scoreSubtitle}
          </DSText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Returns the animated position of the dot. It moves to a new score once the screen is focused. When the app
 * returns to the foreground, it starts again from 0.
 *
 * If there is no score, the position is 0. While a score is loading, the position doesn't change. On a page
 * that isn't in view, it jumps to the score without an animation.
 */
function useScorePosition(score: number | undefined, isScoreLoading: boolean | undefined) {
  const [position] = useState(() => new Animated.Value(0));
  const [visit, setVisit] = useState(0);
  const isInView = use(IsPageInView);
  const shown = useRef<{ score?: number; visit?: number }>({});
  useAppStateEffect({ onForeground: () => setVisit(visit + 1) });

  useFocusEffect(
    useCallback(() => {
      if (score === undefined) {
        if (isScoreLoading === false) {
          position.setValue(0);
          shown.current = {};
        }
        return;
      }
      if (shown.current.score === score && shown.current.visit === visit) return;
      const from = shown.current.score === score ? 0 : (shown.current.score ?? 0);
      shown.current = { score, visit };
      if (!isInView) {
        position.setValue(score);
        return;
      }
      position.setValue(from);
      const duration = prefersReducedMotion() ? 0 : RUN_MS;
      const easing = Easing.inOut(Easing.cubic);
      Animated.timing(position, { toValue: score, duration, easing, useNativeDriver }).start();
    }, [position, score, isScoreLoading, visit, isInView]),
  );
  return position;
}

function TargetMarker({ label }: { label?: string }) {
  const drawing = useIconDrawing('Target');
  return (
    <View
      accessible={Boolean(label)}
      accessibilityRole={label ? 'image' : undefined}
      accessibilityLabel={label}
      style={styles.target}
    >
      {drawing ? (
        <IconVector drawing={drawing} width={15} height={15} color={DSColorPalette.brand.blue[200]} />
      ) : null}
    </View>
  );
}

/**
 * Shows the number at the dot's position. Also listens while there is no score, so that the number is right
 * as soon as there is one again.
 */
function CountedScore({ position, hasScore }: { position: Animated.Value; hasScore: boolean }) {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const id = position.addListener(({ value }) => setCount(Math.round(value)));
    return () => position.removeListener(id);
  }, [position]);
  return (
    <DSText typography="lotaD3Regular" textAlign="center" maxFontSizeMultiplier={1.2} testID="score-value">
      {hasScore ? count : '-'}
    </DSText>
  );
}

interface Ring {
  width: number;
  height: number;
  radius: number;
  centre: { x: number; y: number };
  circumference: number;
  /** The length of each band. */
  arc: number;
}

/** Length of each band, and of the gaps between them, in degrees. */
const ARC = 41.4;
const GAP = 4.8;
/**
 * Start of the first band, in degrees. Circles are drawn clockwise from their right, so the left end is at
 * 180°.
 */
const ARCS_BEGIN = 180.33;
/** Angle between the top of the ring and a score of 0 or 100, in degrees. */
const ANGLE_OF_ENDS = 87;

function getRing(width: number): Ring {
  const radius = width / 2 - 5;
  const circumference = 2 * Math.PI * radius;
  return {
    width: width + 24,
    height: radius + 24,
    radius,
    centre: { x: width / 2 + 12, y: radius + 17 },
    circumference,
    arc: (circumference * ARC) / 360,
  };
}

const BANDS = [
  { from: 0, to: 25, color: DSColors.scoresBad },
  { from: 25, to: 50, color: DSColors.scoresPoor },
  { from: 50, to: 75, color: DSColors.scoresGood },
  { from: 75, to: 101, color: DSColors.scoresExcellent },
];
const NO_SCORE_COLOR = DSColors.surfaceQuaternary;
const AT_ONCE = 0.001;

const visibleIn = ({ from, to }: (typeof BANDS)[number]) => ({
  inputRange: [from - AT_ONCE, from, to - AT_ONCE, to],
  outputRange: [0, 1, 1, 0],
  extrapolate: 'clamp' as const,
});

interface OnRingProps {
  ring: Ring;
  /** From 0 to 100. */
  position: Animated.Value | number;
  children: ReactNode;
}

/** Places its children at a score's position on the ring. */
function OnRing({ ring: { centre, radius }, position, children }: OnRingProps) {
  const toAngle = (value: number) => `${(value * 2 * ANGLE_OF_ENDS) / 100 - ANGLE_OF_ENDS}deg`;
  const rotate =
    typeof position === 'number'
      ? toAngle(position)
      : position.interpolate({ inputRange: [0, 100], outputRange: [toAngle(0), toAngle(100)] });
  return (
    <Animated.View
      style={[
        styles.turning,
        { height: 2 * radius, left: centre.x, top: centre.y - radius, transform: [{ rotate }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const DOT = 25;
const MARKER = 35;

const styles = StyleSheet.create({
  chart: { alignSelf: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  dot: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    borderWidth: 5,
    height: DOT,
    left: -DOT / 2,
    position: 'absolute',
    top: -DOT / 2,
    width: DOT,
  },
  target: {
    alignItems: 'center',
    backgroundColor: DSColorPalette.core.lightNeutral[300],
    borderColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    borderWidth: 5,
    height: MARKER,
    justifyContent: 'center',
    left: -MARKER / 2,
    position: 'absolute',
    top: -MARKER / 2,
    width: MARKER,
  },
  texts: { alignItems: 'center' },
  // Without `willChange`, Safari leaves a copy of the dot at its old position. The dot is outside this view,
  // which has no width.
  turning: { pointerEvents: 'none', position: 'absolute', width: 0, willChange: 'transform' } as ViewStyle,
});
