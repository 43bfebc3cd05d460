import { t } from '~/translations/i18n';

import {
  getActivityLevelsLabel,
  getAntibioticsLabel,
  getCardioVascularDiseaseLabel,
  getCholesterolMedicationLabel,
  getDiabetesLabel,
  getDietQualityLabel,
  getEthnicityLabel,
  getGutConditionsLabel,
  getLivingAreaLabel,
  getMicrobiomeHealthLabel,
  getPetOwnerLabel,
} from './answer-labels';
import { getFactorScale, getImpact, getImpactLabel } from './factor-impact';
import { describeSleep } from './use-you-told-us-sleep';

test('finds the label of one answer, several answers, no answer and an unknown answer', () => {
  const names = [
    [getActivityLevelsLabel('OPTIMAL'), 'Optimal'],
    [getActivityLevelsLabel('SOMETHING_NEW'), undefined],
    [getDiabetesLabel('OTHER'), 'No data'],
    [getDiabetesLabel('DONT_KNOW'), 'Not sure'],
    [getAntibioticsLabel(null), 'No data'],
    [getLivingAreaLabel(null), 'Some impact'],
    [getPetOwnerLabel('SOMETHING_NEW'), 'Some impact'],
    [getMicrobiomeHealthLabel('none'), 'Results pending'],
    [getDietQualityLabel('none'), 'No data'],
    [getDietQualityLabel('poor'), 'Poor'],
    [getEthnicityLabel([]), 'Some impact'],
    [getEthnicityLabel(['WHITE', 'ASIAN']), 'Some impact'],
    [getCardioVascularDiseaseLabel([]), 'None'],
    [getCardioVascularDiseaseLabel(['STROKE', 'ANGINA']), 'Multiple'],
    [getCardioVascularDiseaseLabel(['DONT_KNOW']), 'Diagnosed'],
    [getCholesterolMedicationLabel(['STATINS', 'FIBRATES']), 'For cholesterol'],
    [getGutConditionsLabel(['IRRITABLE_BOWER_SYNDROME']), 'Irritable bowel syndrome'],
  ] as const;
  expect(names.map(([key]) => key && t(key))).toEqual(names.map(([, text]) => text));
});

test('sleep is rounded to quarters of an hour, and seven hours or more are good', () => {
  const tell = (minutes: number | null) => Object.values(describeSleep(minutes)).slice(0, 2);
  expect([412, 413, 473, 488, 0].map(tell)).toEqual([
    [false, '6 hours 45 min'],
    [true, '7 hours'],
    [true, '8 hours'],
    [true, '8 hours 15 min'],
    [false, '0 hours'],
  ]);
  expect(describeSleep(null)).toMatchObject({ avgSleepLabel: 'No data' });
});

test('the same factor can have a different impact on each result', () => {
  const weigh = (...[result, factor]: Parameters<typeof getImpact>) => {
    const impact = getImpact(result, factor);
    return [getFactorScale(impact), t(getImpactLabel(impact))];
  };
  expect(weigh('bloodSugar', 'diabetes')).toEqual([23, 'Large impact']);
  expect(weigh('bloodSugar', 'pre-diabetes')).toEqual([14, 'Medium impact']);
  expect(weigh('bloodFat', 'pre-diabetes')).toEqual([7, 'Small impact']);
  expect(weigh('microbiome', 'eating-window')).toEqual([10, 'Small impact']);
});
