import {
  CardStyleInterpolators,
  TransitionPresets,
  type StackNavigationOptions,
} from '@react-navigation/stack';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

type Motion = NonNullable<StackNavigationOptions['cardStyleInterpolator']>;

const fade: Motion = ({ current }) => ({ cardStyle: { opacity: current.progress } });

/** Replaces the animation with a fade if the member prefers reduced motion. */
const unlessStill =
  (motion: Motion): Motion =>
  (props) =>
    prefersReducedMotion() ? fade(props) : motion(props);

export const CrossFadeAnimation: StackNavigationOptions = { animation: 'fade', cardStyleInterpolator: fade };

export const RightToLeftAnimation: StackNavigationOptions = {
  animation: 'slide_from_right',
  gestureDirection: 'horizontal',
  cardStyleInterpolator: unlessStill(CardStyleInterpolators.forHorizontalIOS),
};

export const ModalFromBottomAnimation: StackNavigationOptions = {
  animation: 'slide_from_bottom',
  cardStyleInterpolator: unlessStill(({ current, layouts }) => ({
    cardStyle: {
      transform: [
        {
          translateY: current.progress.interpolate({
            inputRange: [0, 1],
            outputRange: [layouts.screen.height, 0],
          }),
        },
      ],
    },
  })),
};

export const ScaleFromCenterAnimation: StackNavigationOptions = {
  ...TransitionPresets.ScaleFromCenterAndroid,
  animation: 'scale_from_center',
  cardStyleInterpolator: unlessStill(CardStyleInterpolators.forScaleFromCenterAndroid),
};

export const VerticalAnimation: StackNavigationOptions = {
  animation: 'slide_from_bottom',
  cardStyleInterpolator: unlessStill(CardStyleInterpolators.forVerticalIOS),
};

/**
 * By default, a page grows with its content and the browser's window scrolls. With this style, each screen
 * scrolls by itself.
 */
export const ScreenWithinWindow = { cardStyle: { flex: 1, minHeight: 0, overflow: 'hidden' } } as const;
