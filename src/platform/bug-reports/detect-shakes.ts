/** A brisk run stays below it. */
const JOLT_G = 2.5;
const JOLTS = 3;
const WITHIN_MS = 1000;

/** Takes the forces that a sensor feels, in multiples of gravity, and tells when somebody shakes the phone. */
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
