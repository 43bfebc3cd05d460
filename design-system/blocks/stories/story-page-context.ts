import { createContext } from 'react';
import { Animated } from 'react-native';

/**
 * The scroll offset of the story and the index of the page. For content that moves when the member swipes.
 */
export const TranslateX = createContext({ scrollX: new Animated.Value(0), index: 0 });

/** How much of a page is covered by the progress bar at the top and the controls at the bottom, in points. */
export const CoveredEdges = createContext({ top: 0, bottom: 0 });

/** Whether the page is the current page of its story. */
export const IsPageInView = createContext(true);
