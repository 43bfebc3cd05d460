import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import arrowDown from 'assets/animations/arrowDown.json';
import bfFactorsAnimationFemale from 'assets/animations/bfFactorsAnimationFemale.json';
import bfFactorsAnimationMale from 'assets/animations/bfFactorsAnimationMale.json';
import bsFactorsAnimationFemale from 'assets/animations/bsFactorsAnimationFemale.json';
import bsFactorsAnimationMale from 'assets/animations/bsFactorsAnimationMale.json';
import confetti from 'assets/animations/confetti.json';
import ellipsis from 'assets/animations/ellipsis.json';
import ghFactorsAnimationUnisex from 'assets/animations/ghFactorsAnimationUnisex.json';
import heartIn from 'assets/animations/heartIn.json';
import heartOut from 'assets/animations/heartOut.json';
import mealSwipeActionsHint from 'assets/animations/mealSwipeActionsHint.json';
import mindfulEatingStreakConfirmBlue from 'assets/animations/mindfulEatingStreakConfirmBlue.json';
import mindfulEatingStreakConfirmYellowDark from 'assets/animations/mindfulEatingStreakConfirmYellowDark.json';
import processingText from 'assets/animations/processingText.json';
import recipeScanning from 'assets/animations/recipeScanning.json';
import { useState } from 'react';

import { Showcase } from '../../gallery/Showcase';
import { DSButton } from '../buttons/DSButton';
import { LottieAnimation } from './LottieAnimation';

const animations = {
  arrowDown,
  bfFactorsAnimationFemale,
  bfFactorsAnimationMale,
  bsFactorsAnimationFemale,
  bsFactorsAnimationMale,
  confetti,
  ellipsis,
  ghFactorsAnimationUnisex,
  heartIn,
  heartOut,
  mealSwipeActionsHint,
  mindfulEatingStreakConfirmBlue,
  mindfulEatingStreakConfirmYellowDark,
  processingText,
  recipeScanning,
};

const meta = {
  title: 'Visuals/LottieAnimation',
  component: LottieAnimation,
  args: { source: heartIn, isPlaying: true },
} satisfies Meta<typeof LottieAnimation>;

export default meta;
type Story = StoryObj<typeof meta>;

/** Shows the last frame until the button is pressed, then plays once. */
export const Default: Story = {
  render: function Heart(args) {
    const [isPlaying, setIsPlaying] = useState(false);
    return (
      <>
        <LottieAnimation {...args} isPlaying={isPlaying} startsAtEnd style={{ height: 100, width: 100 }} />
        <DSButton
          variant="secondary"
          size="m"
          text={isPlaying ? 'Rest' : 'Play'}
          onPress={() => setIsPlaying(!isPlaying)}
        />
      </>
    );
  },
};

/** Plays forwards, and back at double speed. */
export const ThereAndBack: Story = {
  args: { source: bsFactorsAnimationFemale, resizeMode: 'contain' },
  render: function Factors(args) {
    const [plays, setPlays] = useState(0);
    return (
      <>
        <LottieAnimation
          {...args}
          isPlaying={plays > 0}
          isReversed={plays % 2 === 0}
          style={{ height: 346, width: 376 }}
        />
        <DSButton variant="secondary" size="m" text="Play" onPress={() => setPlays(plays + 1)} />
      </>
    );
  },
};

export const All: Story = {
  render: () => (
    <Showcase
      states={Object.fromEntries(
        Object.entries(animations).map(([name, source]) => {
          const height = Math.min(source.h, 200);
          const style = {
            backgroundColor: name === 'arrowDown' ? 'black' : undefined,
            height,
            width: (height * source.w) / source.h,
          };
          return [name, <LottieAnimation key={name} source={source} isPlaying isLooping style={style} />];
        }),
      )}
    />
  ),
};
