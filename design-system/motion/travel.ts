import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/** How far something moves as it comes and goes: for members who asked for less motion it fades in its place. */
export const travel = (distance: number) => (prefersReducedMotion() ? 0 : distance);
