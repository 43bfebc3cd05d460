import bfFactorsAnimationFemale from 'assets/animations/bfFactorsAnimationFemale.json';
import bfFactorsAnimationMale from 'assets/animations/bfFactorsAnimationMale.json';
import bsFactorsAnimationFemale from 'assets/animations/bsFactorsAnimationFemale.json';
import bsFactorsAnimationMale from 'assets/animations/bsFactorsAnimationMale.json';
import ghFactorsAnimationUnisex from 'assets/animations/ghFactorsAnimationUnisex.json';
import { DSGrid, DSText } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { useGlide } from 'design-system/motion/use-glide';
import { useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View, type EasingFunction } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import { selectUserSexAtBirth } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import type { PlaybackModule } from '../shared/factor-impact';
import { ResultsPlaybackContentBubble } from './ResultsPlaybackContentBubble';
import { SectionTitle } from './SectionTitle';
import { storyTexts } from './story-texts';

const animations = {
  bloodSugar: { female: bsFactorsAnimationFemale, male: bsFactorsAnimationMale },
  bloodFat: { female: bfFactorsAnimationFemale, male: bfFactorsAnimationMale },
  microbiome: { female: ghFactorsAnimationUnisex, male: ghFactorsAnimationUnisex },
};

interface Props {
  playbackModule: PlaybackModule;
  /** If true, the animation plays forwards, and the second text replaces the first. */
  isAnimationPlayed: boolean;
}

/** Shows an animation of the factors that affect a result. */
export function MakingSensePage({ playbackModule, isAnimationPlayed }: Props) {
  const { title, before, after } = storyTexts[playbackModule].makingSense;
  const minHeight = useIsLowWindow() ? 160 : 280;
  const sex = useAppSelector(selectUserSexAtBirth) === 'F' ? 'female' : 'male';
  // The animation stays on its first frame until the member starts it.
  const [isStarted, setIsStarted] = useState(isAnimationPlayed);
  if (isAnimationPlayed && !isStarted) setIsStarted(true);
  return (
    <View style={styles.page}>
      <SectionTitle playbackModule={playbackModule} />
      <DSText typography="lotaH5Light" accessibilityRole="header">
        <TaggedText text={title} elements={{ bold: <DSText typography="lotaH5Regular" /> }} />
      </DSText>
      {/* Takes the space that the texts leave. Without this view, browsers would make room for the
          animation's full size. */}
      <View style={[styles.animation, { minHeight }]}>
        <LottieAnimation
          source={animations[playbackModule][sex]}
          isPlaying={isStarted}
          isReversed={!isAnimationPlayed}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <ResultsPlaybackContentBubble>
        <SlidingText isShown={!isAnimationPlayed} hiddenOffset={-200} curves={firstCurves}>
          {t(before)}
        </SlidingText>
        <SlidingText isShown={isAnimationPlayed} hiddenOffset={80} curves={secondCurves}>
          {t(after)}
        </SlidingText>
      </ResultsPlaybackContentBubble>
    </View>
  );
}

const SLIDE_MS = 500;
const firstCurves = { coming: Easing.inOut(Easing.cubic), going: Easing.inOut(Easing.cubic) };
const secondCurves = { coming: Easing.out(Easing.cubic), going: Easing.in(Easing.cubic) };

interface TextProps {
  isShown: boolean;
  /** Vertical distance from its place while the text is hidden, in points. */
  hiddenOffset: number;
  curves: { coming: EasingFunction; going: EasingFunction };
  children: ReactNode;
}

/** A text that slides in and out. While it is hidden, it doesn't affect the height of the bubble. */
function SlidingText({ isShown, hiddenOffset, curves, children }: TextProps) {
  const translateY = useGlide(isShown ? 0 : hiddenOffset, {
    duration: prefersReducedMotion() ? 0 : SLIDE_MS,
    easing: isShown ? curves.coming : curves.going,
  });
  const opacity = translateY.interpolate({
    inputRange: [Math.min(hiddenOffset, 0), Math.max(hiddenOffset, 0)],
    outputRange: hiddenOffset < 0 ? [0, 1] : [1, 0],
  });
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[!isShown && styles.away, { opacity, transform: [{ translateY }] }]}
    >
      <DSText typography="p2Light">{children}</DSText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: DSGrid[16] },
  // Cancels the padding of the page, so that the animation takes the full width.
  animation: { flex: 1, marginHorizontal: -DSGrid[24] },
  away: { left: DSGrid[16], position: 'absolute', right: DSGrid[16], top: DSGrid[16] },
});
