import { createWatchedValue } from '~/platform/watched-value/watched-value';

/** How high the controls at the foot of the open screen are. */
export const footOfScreen = createWatchedValue(0);

/** Of those that stand above the tab bar, on the open tab. */
export const footOfTab = createWatchedValue(0);

/** Of the modal that lies over it. */
export const footOfModal = createWatchedValue(0);
