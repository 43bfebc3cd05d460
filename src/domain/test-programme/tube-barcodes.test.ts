import { calculateCurrentTestingCycleFromResults, calculateScanErrorType } from './tube-barcodes';

const kit = (testing_cycle: number, identifiers: { STOOL?: string | null; BLOOD?: string }) => ({
  test_config_id: `test-${testing_cycle}`,
  testing_cycle,
  test_start_date: null,
  test_configuration_type: 'GUT_RETEST_KIT',
  identifiers,
});
const kits = [kit(1, { STOOL: '1111111-STOOL1', BLOOD: '1111111' }), kit(2, { STOOL: '222222-STOOL1' })];

test.each([
  ['gut_health_tube', 2, '222222-STOOL1', undefined],
  ['gut_health_tube', 2, '1111111-STOOL1', 'same_person_swap'],
  ['gut_health_tube', 2, '3333333-STOOL1', 'different_person_swap'],
  ['gut_health_tube', 2, '222222-stool1', 'invalid_format'],
  ['gut_health_tube', 3, '222222-STOOL1', 'missing_configuration'],
  ['tasso_blood_tube', 1, '1111111', undefined],
  ['tasso_blood_tube', 1, '111111', 'invalid_format'],
  ['tasso_blood_tube', 1, '1234567890123', 'different_person_swap'],
  ['tasso_blood_tube', 2, '1111111', 'missing_configuration'],
] as const)('%s for test %i with the barcode %s: %s', (kind, testingCycle, barcode, error) => {
  expect(calculateScanErrorType({ kind, testingCycle, barcode, testConfigurations: kits })).toBe(error);
});

test('a tube that has no number yet doesn’t count as a missing configuration', () => {
  const tube = { kind: 'gut_health_tube', testingCycle: 1, barcode: '1111111-STOOL1' } as const;
  const testConfigurations = [kit(1, { STOOL: null })];
  expect(calculateScanErrorType({ ...tube, testConfigurations })).toBe('different_person_swap');
});

test('the current testing cycle is the one after the last gut results', () => {
  const result = (testing_cycle: number, microbiome: object | null) => ({
    testing_cycle,
    results: { microbiome },
  });
  expect(calculateCurrentTestingCycleFromResults([])).toBe(1);
  expect(calculateCurrentTestingCycleFromResults([result(1, null)])).toBe(1);
  expect(calculateCurrentTestingCycleFromResults([result(1, {}), result(2, null)])).toBe(2);
});
