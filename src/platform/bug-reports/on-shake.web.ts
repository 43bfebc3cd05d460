import { detectShakes } from './detect-shakes';

const GRAVITY = 9.81;

/** Calls `listener` whenever the phone is shaken. Browsers on computers send no such events. */
export function onShake(listener: () => void) {
  const feel = detectShakes(listener);
  addEventListener('devicemotion', ({ accelerationIncludingGravity: force }) => {
    const { x, y, z } = force ?? {};
    feel({ x: (x ?? 0) / GRAVITY, y: (y ?? 0) / GRAVITY, z: (z ?? 0) / GRAVITY });
  });
}
