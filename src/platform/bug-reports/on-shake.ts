import { Accelerometer } from 'expo-sensors';

import { detectShakes } from './detect-shakes';

const INTERVAL_MS = 100;

/** Calls back whenever the phone is shaken, for the rest of the app's run. */
export function onShake(listener: () => void) {
  const feel = detectShakes(listener);
  Accelerometer.setUpdateInterval(INTERVAL_MS);
  Accelerometer.addListener((force) => feel(force));
}
