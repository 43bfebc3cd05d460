import { createContext } from 'react';
import { Animated } from 'react-native';

/** For pages whose content moves with the swipe from page to page. */
export const TranslateX = createContext({ scrollX: new Animated.Value(0), index: 0 });

/** How much of a page lies under the progress of its story, and under the arrows at its foot. */
export const CoveredEdges = createContext({ top: 0, bottom: 0 });

/** Whether the page is the one that its story shows. */
export const IsPageInView = createContext(true);
