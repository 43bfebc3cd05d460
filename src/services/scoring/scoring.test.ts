import { startBackend } from 'test/backend';

import { FoodFactItemRank } from '~/domain/meal/food-facts';
import { explanationEndpoints } from '~/services/explanation/endpoints';

import { scoringEndpoints } from './endpoints';
import {
  getFactsFromScores,
  getNutritionMacros,
  transformPublicScoreMealResponse,
  transformServingsToAPIType,
  transformSimpleDayScoreResponse,
} from './transforms';

const { endpoints } = scoringEndpoints;
const DAY_MS = 24 * 3600 * 1000;

const food = (id: string) => ({ id, name: id });
const slice = { name: 'slice', unit: 'g', amount: '37.5' } as const;

it('sends amounts as numbers, and leaves out an unknown processing class', () => {
  const [bread, peas] = transformServingsToAPIType([
    { id: '1', food: food('bread'), quantity: '2', eaten: '1.0', serving_size: slice },
    { id: '2', food: { ...food('peas'), upf_classification: 'NOT_AVAILABLE' }, quantity: '80', unit: null },
  ]);
  expect(bread).toMatchObject({ quantity: 2, eaten: 1, serving_size: { name: 'slice', amount: 37.5 } });
  expect(peas).toMatchObject({ quantity: 80, unit: undefined, serving_size: { amount: 0 } });
  expect(peas?.food.upf_classification).toBeUndefined();
});

it('adds the days that have no score', () => {
  const entries = [
    { date: '2025-03-30', day_score: 40 },
    { date: '2025-03-30', day_score: 50 },
  ];
  expect(transformSimpleDayScoreResponse(entries, '2025-03-29', '2025-03-31')).toEqual([
    { date: '2025-03-29', day_score: null },
    { date: '2025-03-30', day_score: 50 },
    { date: '2025-03-31', day_score: null },
  ]);
});

it('returns one fact per category, from its first factor', () => {
  const factors = (...pairs: [string, string][]) => ({
    factors: pairs.map(([category, rank]) => ({ category, rank })),
  });
  const answers = {
    fat_response: factors(['salt', 'Good'], ['sugar', 'Splendid'], ['processing', 'Bad']),
    glucose_response: factors(
      ['salt', 'Poor'],
      ['sugar', 'Good'],
      ['carb_quantity', 'Good'],
      ['gi', 'Invalid'],
    ),
    microbiome_response: factors(['fruit', 'Excellent'], ['red wine', 'Bad']),
  };
  expect(getFactsFromScores(answers)).toEqual([
    { type: 'Salt', category: 'salt', rank: FoodFactItemRank.GOOD },
    { type: 'GI', category: 'gi', rank: FoodFactItemRank.INVALID },
    { type: 'GutBooster', category: 'fruit', rank: FoodFactItemRank.EXCELLENT },
  ]);
  expect(getFactsFromScores({ ...answers, fat_response: null })).toEqual([]);
  expect(getNutritionMacros({ unit: 'PER_SPOON', fat: 1 })).toBeUndefined();
});

it.each([
  ['HIGH_RISK', false, 'HIGH_RISK'],
  [null, true, 'NOT_AVAILABLE'],
  [null, false, undefined],
  ['NOT_AVAILABLE', true, undefined],
  [undefined, true, undefined],
])('shows a meal of class %s (shown: %s) as %s', (upf_classification, show_upf_classification, shown) => {
  const { meals } = transformPublicScoreMealResponse({
    meals: [{ upf_classification, show_upf_classification }],
  });
  expect(meals[0]?.upfClassification).toBe(shown);
});

it('a meal scores higher after its weakest food is swapped, as its explanation suggests', async () => {
  const { store, log } = await startBackend('frank');
  const score = async (...foodIds: string[]) => {
    const plain = foodIds.map((id) => ({ id, food: food(id), quantity: '100', unit: 'g' as const }));
    const publicScoreMealRequestBody = {
      meals: [{ dishes: [{ servings: transformServingsToAPIType(plain) }] }],
    };
    const { meals } = await store
      .dispatch(endpoints.scoreMeals.initiate({ publicScoreMealRequestBody }))
      .unwrap();
    return meals[0]!;
  };
  const explain = async (meal: Awaited<ReturnType<typeof score>>) => {
    const { createMealExplanation } = explanationEndpoints.endpoints;
    const mealExplanationRequest = { ...meal, id: 'meal', rank: 'FAIR' };
    return (await store.dispatch(createMealExplanation.initiate({ mealExplanationRequest })).unwrap())
      .explanation;
  };
  const refused = await score('no-such-food', 'white-bread').catch(
    (error: { status: number }) => error.status,
  );
  expect(refused).toBe(400);

  const before = await score('white-bread', 'hummus');
  const after = await score('rye-bread', 'hummus');
  expect(after.score).toBeGreaterThan(before.score! + 10);
  expect(before).toMatchObject({ showUpfClassification: true, upfClassification: 'MODERATE_RISK' });
  expect(before.nutritionMacros).toMatchObject({ calories: 502, carbs: 56, fibre: expect.closeTo(8.2) });
  expect(before.meal?.dishes?.[0]?.servings[0]?.food.upf_classification).toBe('HIGH_RISK');
  expect(await explain(before)).toMatch(/rye bread instead of the white bread/);
  expect(await explain(after)).not.toMatch(/white bread/);

  const foodIds = ['rye-bread', 'elderflower-cordial'];
  const { scores } = await store.dispatch(endpoints.scoreFoods.initiate({ foodIds })).unwrap();
  expect(scores).toEqual([
    { id: 'rye-bread', score: expect.any(Number) },
    { id: 'elderflower-cordial', score: null },
  ]);
  const salmon = await store.dispatch(endpoints.scoreFoodWithInfo.initiate({ foodId: 'salmon' })).unwrap();
  expect(salmon).toMatchObject({ foodName: 'Salmon', nutritionMacros: { unit: 'PER_100_GRAMS', fat: 12 } });
  expect(salmon.foodFacts).toContainEqual({ type: 'Protein', category: 'protein', rank: 'Excellent' });
  expect(log).toEqual([]);
});

it('returns the scores of days that the member has logged', async () => {
  const { store, log } = await startBackend('rosa');
  const dayFromNow = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString().slice(0, 10);
  const span = { startDate: dayFromNow(-1), endDate: dayFromNow(1) };
  const series = await store.dispatch(endpoints.dayScoreSeries.initiate(span)).unwrap();
  expect(series.map(({ day_score }) => typeof day_score)).toEqual(['number', 'object', 'object']);

  const moments = {
    startDate: `${dayFromNow(-1)}T00:00:00+00:00`,
    endDate: `${dayFromNow(0)}T00:00:00+00:00`,
  };
  const readiness = await store.dispatch(endpoints.readinessScore.initiate(moments)).unwrap();
  expect(readiness.score).toBe(series[0]?.day_score);
  expect(readiness.drivers).toHaveLength(4);
  expect(readiness.meals.map(({ meal }) => meal?.meal_type)).toEqual(['Breakfast', 'Lunch', 'Dinner']);
  const history = await store.dispatch(endpoints.scoreMealsWithInfo.initiate(moments)).unwrap();
  expect(history.meals.map(({ score_response }) => score_response?.score)).toEqual(
    readiness.meals.map(({ score }) => score),
  );
  const shownCalories = readiness.meals.map(({ nutritionMacros }) => Math.round(nutritionMacros.calories!));
  const dayCalories = shownCalories.reduce((sum, calories) => sum + calories, 0);
  expect([readiness.macros?.calories, history.macros?.calories]).toEqual([dayCalories, dayCalories]);

  const endDates = [span.startDate, '2020-01-01'];
  const diet = await store.dispatch(endpoints.scoreDietRange.initiate({ endDates })).unwrap();
  expect(diet).toEqual([
    { end_date: span.startDate, diet_score: expect.any(Number) },
    { end_date: '2020-01-01', diet_score: null },
  ]);
  expect((await store.dispatch(endpoints.scoreDietFromFfq.initiate()).unwrap()).score).toEqual(
    expect.any(Number),
  );
  const { improveMyDay, createMealExplanation1 } = explanationEndpoints.endpoints;
  expect((await store.dispatch(improveMyDay.initiate({ for_username: 'rosa' })).unwrap()).content).toMatch(
    /Yesterday/,
  );
  const mealId = history.meals[0]!.id!;
  expect(
    (await store.dispatch(createMealExplanation1.initiate({ mealId })).unwrap()).explanation,
  ).toBeTruthy();
  expect(log).toEqual([]);
});
