import { Accelerometer } from 'expo-sensors';

import { detectShakes } from './detect-shakes';

const INTERVAL_MS = 100;

/** Calls `listener` whenever the phone is shaken, until the app ends. */
export function onShake(listener: () => void) {
  const feel = detectShakes(listener);
  Accelerometer.setUpdateInterval(INTERVAL_MS);
  Accelerometer.addListener((force) => feel(force));
}
