import { createWatchedValue } from '~/platform/watched-value/watched-value';

/** Height of the controls at the bottom of the open screen. */
export const footOfScreen = createWatchedValue(0);

/** Height of the controls above the tab bar, on the open tab. */
export const footOfTab = createWatchedValue(0);

/** Height of the controls at the bottom of the open modal. */
export const footOfModal = createWatchedValue(0);
