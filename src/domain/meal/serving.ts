import { readNumber } from '~/utils/quantities';
import { uuid } from '~/utils/uuid';

import type { Food, ServingSize, Product } from './food';
import type { Unit } from './unit';

/** A food in a dish as plain data. The store, the caches and the screens use this form. */
export interface PlainServing {
  id: string;
  food: Food;
  /**
   * How much of the food the whole dish contains, as a decimal string. Counted in portions if `serving_size`
   * is set, and otherwise in `unit`.
   */
  quantity: string;
  unit?: Unit | null;
  serving_size?: ServingSize | null;
  food_state?: string | null;
  eaten?: string;
  custom_display_text?: string;
  product?: Product;
  quantity_method?: string | null;
  /** Id of the recipe line that the member replaced with this food. */
  from_text_serving_id?: string;
}

export type ServingData = Omit<PlainServing, 'quantity'> & { quantity: number | string };

interface FoodSearchResult {
  id: string;
  title: string;
  score?: number | null;
  photoUrl?: string;
}

/** Use this class for a single change: create it from plain data, change it, and call `serialize` at once. */
export class Serving {
  id: string;
  food: Food;
  quantity: number;
  unit: Unit | null;
  serving_size: ServingSize | null;
  food_state?: string | null;
  eaten?: string;
  custom_display_text?: string;
  product?: Product;
  quantity_method?: string | null;

  constructor(data: ServingData) {
    this.id = data.id;
    this.food = data.food;
    this.quantity = readNumber(data.quantity);
    this.unit = data.unit ?? null;
    this.serving_size = data.serving_size ?? null;
    this.food_state = data.food_state;
    this.eaten = data.eaten;
    this.custom_display_text = data.custom_display_text;
    this.product = data.product;
    this.quantity_method = data.quantity_method;
  }

  static initFromFood({ id, name, score, photos = [] }: Food): Serving {
    return new Serving({ id: uuid(), food: { id, name, score, photos }, quantity: 1, eaten: '1.00' });
  }

  static initFromFoodSearchResult({ id, title, score, photoUrl = '' }: FoodSearchResult): Serving {
    return Serving.initFromFood({
      id,
      name: title,
      score: score ?? undefined,
      photos: [{ id: '', url: photoUrl }],
    });
  }

  serialize(): PlainServing {
    return { ...this, quantity: String(this.quantity) };
  }
}
