import { z } from 'zod';

import { findFood, findFoodsByBarcode, foods } from '../data/foods.ts';
import { foodRecord } from '../records/food.ts';
import { createService, found, readBody, readQuery } from '../request.ts';
import { betterSwapsFor } from '../rules/swaps.ts';

/** The foods that meals are made of. */
export const foodsService = createService();

const page = z.object({
  barcode: z.string().optional(),
  limit: z.coerce.number().int().min(1).max(1000).default(100),
  offset: z.coerce.number().int().min(0).default(0),
});
const foodIds = z.object({ food_ids: z.array(z.string()).max(1000) });

foodsService.get('/', (c) => {
  const { barcode, limit, offset } = readQuery(c, page);
  const all = barcode ? findFoodsByBarcode(barcode) : foods;
  return c.json({
    count: all.length,
    results: all.slice(offset, offset + limit).map((food) => foodRecord(c, food)),
  });
});

foodsService.get('/by-barcode/:barcode', (c) =>
  c.json({ results: findFoodsByBarcode(c.req.param('barcode')).map((food) => foodRecord(c, food)) }),
);

foodsService.post('/bulk', async (c) => {
  const { food_ids } = await readBody(c, foodIds);
  return c.json(Object.fromEntries(food_ids.map((id) => [id, foodRecord(c, found(findFood(id), 'food'))])));
});

foodsService.post('/batch', async (c) => {
  const { food_ids } = await readBody(c, foodIds);
  return c.json(food_ids.map((id) => foodRecord(c, found(findFood(id), 'food'))));
});

foodsService.get('/:id', (c) => c.json(foodRecord(c, found(findFood(c.req.param('id')), 'food'))));

foodsService.get('/:id/alternatives', (c) => {
  const swaps = betterSwapsFor(found(findFood(c.req.param('id')), 'food'));
  return c.json(swaps.map((food) => foodRecord(c, food)));
});
