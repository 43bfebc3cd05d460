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
  /** Whether the factors have come out, and the second text with them. */
  isAnimationPlayed: boolean;
}

/** Shows at a glance what all plays a part in a result. */
export function MakingSensePage({ playbackModule, isAnimationPlayed }: Props) {
  const { title, before, after } = storyTexts[playbackModule].makingSense;
  const minHeight = useIsLowWindow() ? 160 : 280;
  const sex = useAppSelector(selectUserSexAtBirth) === 'F' ? 'female' : 'male';
  // It rests on its first frame until it is asked for.
  const [isStarted, setIsStarted] = useState(isAnimationPlayed);
  if (isAnimationPlayed && !isStarted) setIsStarted(true);
  return (
    <View style={styles.page}>
      <SectionTitle playbackModule={playbackModule} />
      <DSText typography="lotaH5Light" accessibilityRole="header">
        <TaggedText text={title} elements={{ bold: <DSText typography="lotaH5Regular" /> }} />
      </DSText>
      {/* It takes what the texts leave: a browser would make room for it in its full size. */}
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
        <SlidingText isShown={!isAnimationPlayed} awayFrom={-200} curves={firstCurves}>
          {t(before)}
        </SlidingText>
        <SlidingText isShown={isAnimationPlayed} awayFrom={80} curves={secondCurves}>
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
  /** How far from its place it waits, out of sight. */
  awayFrom: number;
  curves: { coming: EasingFunction; going: EasingFunction };
  children: ReactNode;
}

/** The bubble is as high as the text that is shown. */
function SlidingText({ isShown, awayFrom, curves, children }: TextProps) {
  const translateY = useGlide(isShown ? 0 : awayFrom, {
    duration: prefersReducedMotion() ? 0 : SLIDE_MS,
    easing: isShown ? curves.coming : curves.going,
  });
  const opacity = translateY.interpolate({
    inputRange: [Math.min(awayFrom, 0), Math.max(awayFrom, 0)],
    outputRange: awayFrom < 0 ? [0, 1] : [1, 0],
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
  // To the edges of the screen.
  animation: { flex: 1, marginHorizontal: -DSGrid[24] },
  away: { left: DSGrid[16], position: 'absolute', right: DSGrid[16], top: DSGrid[16] },
});
