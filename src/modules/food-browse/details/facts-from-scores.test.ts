import { getFactsFromScores } from './facts-from-scores';

test('lists each property once, with the rank of the first response that contains it', () => {
  const scores = {
    fat_response: { factors: [{ category: 'fibre', rank: 'Good' }] },
    glucose_response: {
      factors: [
        { category: 'carb_quantity', rank: 'Bad' },
        { category: 'fibre', rank: 'Bad' },
      ],
    },
    microbiome_response: { factors: [{ category: 'processing', rank: 'Average' }] },
  };
  expect(getFactsFromScores(scores)).toEqual([
    { type: 'Fibre', category: 'fibre', rank: 'Good' },
    { type: 'ProcessingLevel', category: 'processing', rank: 'Average' },
  ]);
  expect(getFactsFromScores({ ...scores, microbiome_response: null })).toEqual([]);
  expect(getFactsFromScores(undefined)).toEqual([]);
});
