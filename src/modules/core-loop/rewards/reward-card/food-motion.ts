import type { Motion } from 'design-system/motion/motion';

/** Delay between the animations of one food and the next. */
export const STAGGER_MS = 50;

export const ENTER_MS = 333;

export const enter: Motion = {
  scale: [0.5, { to: 1, lasts: ENTER_MS }],
  translateY: [-30, { to: 0, lasts: 167, curve: [0.15, 0, 0.15, 1] }],
};

export const PEAK_MS = 83;
const RETURN_MS = 283;
export const ACTIVATE_MS = PEAK_MS + RETURN_MS;

export const activate: Motion = {
  scale: [
    1,
    { to: 1.15, lasts: PEAK_MS, curve: [0.15, 0, 0.15, 1] },
    { to: 1, lasts: RETURN_MS, curve: [0.17, 0, 0.83, 1] },
  ],
};

export const lightUp: Motion = { opacity: [0, { to: 1, lasts: PEAK_MS, curve: [0, 0, 1, 1] }] };

export const fadeIn: Motion = { opacity: [0, { to: 1, lasts: 167 }] };
