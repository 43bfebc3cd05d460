import { Easing, Platform } from 'react-native';

/** Duration for content that appears or disappears, in milliseconds. */
export const AnimationDurationOnMount = 250;

/** Time that a story takes to slide to another page, in milliseconds. */
export const PAGE_TURN_DURATION = 300;

// Milliseconds between the starts of two items that appear one after the other.
export const TimingDelayIncrementForHomeScreenItem = 250;
export const TimingDelayIncrementForScreenItem = 200;
export const TimingDelayIncrementForListItem = 88;

/** For react-native's `Animated`. */
export const AnimationCurveEaseInOut = Easing.inOut(Easing.ease);

/** Phones can animate on their own thread. Browsers can't, and `Animated` would log a warning each time. */
export const useNativeDriver = Platform.OS !== 'web';
