import { emptyHealthAssessment } from '~/services/user-health-assessment/empty-health-assessment';

import { getFactorsInsideControl, getFactorsOutsideControl, getFactorsWithSomeControl } from './factors';

const answered = (answers: Partial<typeof emptyHealthAssessment>) => ({
  ...emptyHealthAssessment,
  ...answers,
});
const rows = (factors: { factor: string; label: string }[]) =>
  factors.map(({ factor, label }) => `${factor}: ${label}`);

test('lists the factors outside the member’s control, as far as they apply to the member', () => {
  const answers = answered({
    menopause_status: 'PERI',
    diabetes_family_history: 'YES',
    heart_disease_family_history: 'NO',
    ethnicities: ['WHITE'],
  });
  const member = { answers, sex: 'F', age: 41 };
  expect(rows(getFactorsOutsideControl('bloodSugar', member))).toEqual([
    'family-history-diabetes: Diabetes',
    'genetics: Some impact',
    'menopause-status: Perimenopausal',
    'sex-at-birth: Female',
    'ethnicity: White',
    'age: 41',
  ]);
  const bloodFat = getFactorsOutsideControl('bloodFat', member).map(({ factor }) => factor);
  expect(bloodFat).toEqual(['menopause-status', 'genetics', 'sex-at-birth', 'ethnicity', 'age']);

  const stranger = { answers: emptyHealthAssessment, age: -1 };
  expect(rows(getFactorsOutsideControl('bloodSugar', stranger))).toEqual([
    'genetics: Some impact',
    'ethnicity: Some impact',
  ]);
  expect(rows(getFactorsOutsideControl('microbiome', stranger))[1]).toBe('age: No data');
});

test.each([
  ['bloodSugar', { bmi: 24.9, type_of_diabetes: 'NONE' }, []],
  ['bloodSugar', { bmi: 25, type_of_diabetes: 'PRE_DIABETES' }, ['pre-diabetes: Some impact', 'bmi: 25']],
  ['bloodSugar', { blood_pressure: 'HIGH' }, []],
  ['bloodFat', { blood_pressure: 'HIGH' }, ['blood-pressure: High']],
  ['bloodFat', { type_of_diabetes: 'OTHER' }, ['diabetes: No data']],
  [
    'bloodFat',
    {
      cholesterol_or_blood_fats_medication: ['STATINS', 'FIBRATES'],
      blood_thinning_medication: true,
      diabetes_medication: true,
      type_of_diabetes: 'PRE_DIABETES',
    },
    [
      'medication: For cholesterol',
      'medication: Blood thinners',
      'medication: For diabetes',
      'pre-diabetes: Diagnosed',
    ],
  ],
] as const)('for %s, %j gives the partly controllable factors %j', (playbackModule, answers, expected) => {
  const health = answered(answers as Partial<typeof emptyHealthAssessment>);
  expect(rows(getFactorsWithSomeControl(playbackModule, health))).toEqual(expected);
});

test('puts habits into the right groups, and doesn’t judge habits that the member hasn’t described', () => {
  const groups = (...habits: Parameters<typeof getFactorsInsideControl>) =>
    getFactorsInsideControl(...habits).map(({ factor, group }) => `${factor}: ${group}`);
  const unknown = { answers: emptyHealthAssessment, avgSleepLabel: 'No data' };
  expect(groups('microbiome', unknown)).toEqual([
    'diet-quality: other-areas',
    'stress-level: other-areas',
    'sleep: other-areas',
    'activity-level: other-areas',
    'smoking-status: other-areas',
  ]);
  const answers = answered({ activity_level: 'MODERATE', stress_level: 'LOW', smoking_status: 'FORMER' });
  const known = { answers, goodSleep: false, avgSleepLabel: '6 hours', dietScore: 74.5 };
  expect(groups('bloodSugar', known)).toEqual([
    'diet-quality: good-place',
    'sleep: needs-improvement',
    'activity-level: needs-improvement',
    'stress-level: good-place',
    'smoking-status: good-place',
    'gut-microbiome-health: coming-soon',
  ]);
});
