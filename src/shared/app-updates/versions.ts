export type SemVer = readonly [major: number, minor: number, patch: number];

/** Reads versions such as "3", "3.12" and "3.12.1". Returns `undefined` for other texts. */
export function semVerFromString(text: string): SemVer | undefined {
  if (!/^\d+(\.\d+){0,2}$/.test(text)) return undefined;
  const [major = 0, minor = 0, patch = 0] = text.split('.').map(Number);
  return [major, minor, patch];
}

export function compareSemVer(a: SemVer, b: SemVer): -1 | 0 | 1 {
  const difference = a.map((part, place) => part - b[place]!).find((part) => part !== 0) ?? 0;
  return Math.sign(difference) as -1 | 0 | 1;
}

export const checkForNativeForcedUpdate = (minimum: SemVer, installed: SemVer) =>
  compareSemVer(installed, minimum) < 0;

/** Whether the build is older than `minimum`. False for a build without a date. */
export const checkForForcedOTAUpdate = (minimum: Date, currentBuildDate: Date | null) =>
  currentBuildDate !== null && minimum > currentBuildDate;
