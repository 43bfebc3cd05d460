/** Minimum force of a jolt, in multiples of gravity. Meant to be above the forces of a brisk run. */
const JOLT_G = 2.5;
const JOLTS = 3;
const WITHIN_MS = 1000;

/**
 * Returns a function to call with every reading of the motion sensor, in multiples of gravity. It calls
 * `onShake` after `JOLTS` jolts within `WITHIN_MS`.
 */
export function detectShakes(onShake: () => void) {
  let jolts: number[] = [];
  return (force: { x: number; y: number; z: number }, time = Date.now()) => {
    if (Math.hypot(force.x, force.y, force.z) < JOLT_G) return;
    jolts = [...jolts.filter((jolt) => time - jolt < WITHIN_MS), time];
    if (jolts.length < JOLTS) return;
    jolts = [];
    onShake();
  };
}
