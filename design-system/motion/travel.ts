import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/**
 * Returns the distance by which something moves when it appears or disappears. If the member prefers reduced
 * motion, this is 0, so that it only fades.
 */
export const travel = (distance: number) => (prefersReducedMotion() ? 0 : distance);
