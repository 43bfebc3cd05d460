import {
  CardStyleInterpolators,
  TransitionPresets,
  type StackNavigationOptions,
} from '@react-navigation/stack';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

type Motion = NonNullable<StackNavigationOptions['cardStyleInterpolator']>;

const fade: Motion = ({ current }) => ({ cardStyle: { opacity: current.progress } });

/** A screen only fades in for whoever asked for less motion. */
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

/** The kit lets a page grow and scroll with the browser's window; here each screen scrolls by itself. */
export const ScreenWithinWindow = { cardStyle: { flex: 1, minHeight: 0, overflow: 'hidden' } } as const;
