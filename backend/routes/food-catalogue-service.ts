import type { foodCatalogueEndpoints } from '~/services/food-catalogue/endpoints';

import type { AnswerTo } from '../answers.ts';
import { foodRecord } from '../records/food.ts';
import { createService } from '../request.ts';
import { findFoodsByBarcode } from '../tables/foods.ts';

/** Finds foods by the barcode on their pack. */
export const foodCatalogueService = createService();

foodCatalogueService.get(
  '/public/food_catalogue/food/barcode/:barcode',
  (c): AnswerTo<typeof foodCatalogueEndpoints, 'publicGetFoodsByBarcode'> =>
    c.json(
      findFoodsByBarcode(c.req.param('barcode')).map((food) => {
        const record = foodRecord(c, food);
        const serving_sizes = record.serving_sizes.map((size) => ({ ...size, amount: Number(size.amount) }));
        return { ...record, serving_sizes };
      }),
    ),
);
