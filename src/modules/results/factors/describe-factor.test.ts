import { emptyHealthAssessment } from '~/services/user-health-assessment/empty-health-assessment';

import type { PlaybackModule } from '../shared/factor-impact';
import { describeFactor } from './describe-factor';
import { factorSections, type MemberFacts } from './factor-words';

type Facts = Partial<MemberFacts['assessment']> & Partial<Omit<MemberFacts, 'assessment'>>;

function describeFor(factor: string, result: PlaybackModule, facts: Facts = {}) {
  const { age = 40, sex, microbiomeScore, dietScore, ...answers } = facts;
  const assessment = { ...emptyHealthAssessment, ...answers };
  return describeFactor(factor, result, { assessment, age, sex, microbiomeScore, dietScore });
}

test.each<[string, PlaybackModule, Facts, string]>([
  ['age', 'bloodSugar', {}, 'told science means'],
  ['age', 'microbiome', { age: -1 }, 'science can'],
  ['sex-at-birth', 'bloodFat', { sex: 'X' }, 'science means'],
  ['sex-at-birth', 'microbiome', { sex: 'F' }, ''],
  ['sleep', 'microbiome', { avg_sleep_time_min: 420 }, 'told science can edit:edit'],
  ['sleep', 'bloodSugar', {}, 'told science means can edit:add'],
  ['activity-level', 'microbiome', {}, 'told science can edit:add'],
  ['activity-level', 'bloodFat', { activity_level: 'LOW' }, 'told science means can edit:edit'],
  ['diabetes', 'bloodSugar', { type_of_diabetes: 'TYPE2' }, 'told means can'],
  ['pre-diabetes', 'bloodFat', { type_of_diabetes: 'PRE_DIABETES' }, 'told science can'],
  ['diabetes', 'bloodSugar', { type_of_diabetes: 'NONE' }, ''],
  ['smoking-status', 'bloodFat', {}, 'science means'],
  ['stress-level', 'bloodSugar', { stress_level: 'LOW' }, 'told science means'],
  ['stress-level', 'microbiome', { stress_level: 'HIGH' }, 'told science can'],
  ['ethnicity', 'bloodFat', { ethnicities: ['OTHER'] }, 'science means'],
  ['ethnicity', 'bloodFat', { ethnicities: ['SOMETHING_NEW'] }, 'science means'],
  ['gut-conditions', 'microbiome', { gut_conditions: ['PREFER_NOT_TO_SAY'] }, 'science means can'],
  ['cardiovascular-disease', 'bloodFat', { type_of_cardiovascular_disease: ['DONT_KNOW'] }, 'means can'],
  ['blood-pressure', 'bloodSugar', { blood_pressure: 'HIGH' }, ''],
  ['antibiotics', 'microbiome', { antibiotics: 'DONT_KNOW' }, 'science means can'],
  ['antibiotics', 'bloodSugar', { antibiotics: 'YES' }, ''],
  ['pet-owner', 'microbiome', { dog_or_cat_owner_status: 'FORMER' }, 'told science'],
  ['where-you-live', 'microbiome', { living_area: 'RURAL' }, 'told science means'],
  ['where-you-live', 'microbiome', {}, 'science means can'],
  ['diet-quality', 'bloodSugar', {}, 'science can'],
  ['diet-quality', 'microbiome', { dietScore: 49.4 }, 'show means can'],
  ['gut-microbiome-health', 'bloodFat', {}, ''],
  ['gut-microbiome-health', 'bloodFat', { microbiomeScore: 24.5 }, 'show science means can'],
  ['eating-window', 'microbiome', {}, ''],
])('the page on %s for %s, with the facts %j, has the sections: %s', (factor, result, facts, expected) => {
  const page = describeFor(factor, result, facts);
  const names = ['show', 'told', 'science', 'means', 'can'];
  const shown = names.filter((_, place) => page[factorSections[place]!]);
  expect([...shown, ...(page.edit ? [`edit:${page.edit.editMode}`] : [])].join(' ')).toBe(expected);
});

test('the texts contain the member’s answers', () => {
  const told = (factor: string, facts: Facts) => describeFor(factor, 'bloodFat', facts)['you-told-us'];
  expect(told('sleep', { avg_sleep_time_min: 488 })).toContain('8 hours and 15 minutes');
  expect(told('cardiovascular-disease', { type_of_cardiovascular_disease: ['STROKE', 'ANGINA'] })).toContain(
    'Stroke, Angina',
  );
  const medication = { cholesterol_or_blood_fats_medication: ['STATINS', 'FIBRATES'] };
  expect(told('medication', medication)).toContain('<bold>statins, & fibrates to treat cholesterol</bold>');
  expect(
    told('medication', { ...medication, diabetes_medication: true, blood_thinning_medication: true }),
  ).toContain('cholesterol, medication to treat diabetes, & blood thinners');

  const science = (ethnicities: string[]) =>
    describeFor('ethnicity', 'bloodSugar', { ethnicities })['science-says'];
  expect(science(['WHITE', 'ASIAN'])).toBe(science([]));
  expect(science(['ASIAN'])).not.toBe(science([]));

  const microbiome = (result: PlaybackModule) =>
    describeFor('gut-microbiome-health', result, { microbiomeScore: 74.6 })['your-results-show'];
  expect([microbiome('bloodSugar'), microbiome('bloodFat')]).toEqual([
    'Your KIV microbiome health score is 75 and your gut microbiome health is Excellent.',
    'Your KIV microbiome health score is 75 and your gut microbiome health is excellent.',
  ]);
});
