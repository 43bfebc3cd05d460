import assert from 'node:assert/strict';

import { Meal } from '~/domain/meal/meal';

import type { RunningApp } from './app.ts';
import { watchLogin } from './create-reader.ts';

/**
 * Returns functions that record a meal or a blood test for the member, without the app's screens. Waits for
 * the app's next request to get the member's token.
 */
export async function recordTestDay({ page, origin }: RunningApp) {
  const headers = { ...(await watchLogin(page)()), 'content-type': 'application/json' };
  const post = async (collection: string, record: object) => {
    const address = `${origin}/monolith/api/kiv_app/v3/${collection}/`;
    const answer = await fetch(address, { method: 'POST', headers, body: JSON.stringify(record) });
    assert.equal(answer.ok, true, await answer.text());
  };
  return {
    /** Logs a test meal, as the app's own screens would. */
    eatSetMeal: (type: string, startAt: string) => post('meals', setMeal(type, startAt)),
    takeBloodTest: (measured_at: string) =>
      post('blood-spot-cards', {
        id: 'blood-test',
        measured_at,
        measured_at_tz: 'Europe/London',
        blood_spot_card_type: 360,
        blood_test_type: 'TASSO',
      }),
  };
}

function setMeal(type: string, startAt: string) {
  const id = `set-${type}`;
  const serving = {
    id: `${id}-1`,
    food: { id: 'test-muffin', name: 'Test muffin' },
    quantity: '190',
    unit: 'g',
  };
  return new Meal({
    id,
    meal_type: type,
    start_at: startAt,
    start_at_tz: 'Europe/London',
    dishes: [{ id: `${id}-dish`, name: 'Test muffin', servings: [serving] }],
  } as never).prepareToSubmit();
}
