export type SemVer = readonly [major: number, minor: number, patch: number];

/** Reads "3", "3.12" and "3.12.1"; nothing else is a version. */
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

/** A build without a date is never forced. */
export const checkForForcedOTAUpdate = (minimum: Date, currentBuildDate: Date | null) =>
  currentBuildDate !== null && minimum > currentBuildDate;
