import type { TestConfiguration } from './retests';

/** The tubes that are checked before a sample goes into them. */
export type TubeKind = 'gut_health_tube' | 'tasso_blood_tube';

/**
 * Problems with a scanned tube. In a swap, the tube belongs to another test of the same member, or to
 * somebody else.
 */
export type ScanErrorType =
  'missing_configuration' | 'invalid_format' | 'same_person_swap' | 'different_person_swap';

/** The end of the barcode on a stool tube. Members who type the barcode leave it out. */
export const GUT_HEALTH_BARCODE_SUFFIX = '-STOOL1';

const tubes = {
  gut_health_tube: { sample: 'STOOL', pattern: /^\d{6,7}-STOOL1$/ },
  tasso_blood_tube: { sample: 'BLOOD', pattern: /^\d{7,13}$/ },
} as const;

interface ScannedTube {
  kind: TubeKind;
  barcode: string;
  /** The test that the sample is for. */
  testingCycle: number;
  testConfigurations: readonly TestConfiguration[];
}

/** Returns `undefined` if the tube belongs to this test of the member. */
export function calculateScanErrorType({
  kind,
  barcode,
  testingCycle,
  testConfigurations,
}: ScannedTube): ScanErrorType | undefined {
  const { sample, pattern } = tubes[kind];
  const withTube = testConfigurations.filter(({ identifiers }) => sample in (identifiers ?? {}));
  const ofTest = withTube.filter(({ testing_cycle }) => testing_cycle === testingCycle);
  const isAmong = (tests: readonly TestConfiguration[]) =>
    tests.some(({ identifiers }) => identifiers?.[sample] === barcode);

  if (ofTest.length === 0) return 'missing_configuration';
  if (isAmong(ofTest)) return undefined;
  if (!pattern.test(barcode)) return 'invalid_format';
  return isAmong(withTube) ? 'same_person_swap' : 'different_person_swap';
}

/** Returns the number of the test after the last one with gut results. */
export function calculateCurrentTestingCycleFromResults(
  results: readonly { testing_cycle: number; results: { microbiome?: unknown } }[],
): number {
  const tested = results.filter(({ results: { microbiome } }) => microbiome !== null);
  return Math.max(0, ...tested.map(({ testing_cycle }) => testing_cycle)) + 1;
}
