import { Easing, Platform } from 'react-native';

/** Milliseconds of an entrance, and of the toast's exit. */
export const AnimationDurationOnMount = 250;

/** Milliseconds until a page of a story has made way for the next. */
export const PAGE_TURN_DURATION = 300;

// Steps by which the start of one item is delayed after the one before it.
export const TimingDelayIncrementForHomeScreenItem = 250;
export const TimingDelayIncrementForScreenItem = 200;
export const TimingDelayIncrementForListItem = 88;

/** For react-native's `Animated`. */
export const AnimationCurveEaseInOut = Easing.inOut(Easing.ease);

/** A phone moves things on its own thread; the browser has no such driver, and would say so each time. */
export const useNativeDriver = Platform.OS !== 'web';
