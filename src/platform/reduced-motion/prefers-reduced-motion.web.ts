/** Whether the member has asked for less motion in the settings of the browser or the device. */
export const prefersReducedMotion = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;
