import type { PlainDish } from '~/domain/meal/dish';
import type { MealData } from '~/domain/meal/meal';
import { LONGEST_NAME } from '~/domain/meal/meal-submission';
import { CapitalizeString } from '~/utils/format-text';

const inSentenceCase = (name: string) => CapitalizeString(name.toLowerCase());

function joinTitles(titles: readonly string[]): string {
  const title = titles.filter(Boolean).join(', ');
  return title.length > LONGEST_NAME ? `${title.slice(0, LONGEST_NAME - 3)}...` : title;
}

/** Returns the name of the dish, or else the names of its foods. */
export const getDishTitle = ({ name, servings }: Pick<PlainDish, 'name' | 'servings'>): string =>
  name ? inSentenceCase(name) : joinTitles(servings.map(({ food }) => inSentenceCase(food.name ?? '')));

export const convertMultiDishTitle = (dishes: readonly PlainDish[]): string =>
  joinTitles(dishes.map(getDishTitle));

/** Returns the name of a meal for lists, or else the names of its dishes. */
export const getMealName = ({
  name,
  dishes = [],
}: Pick<MealData, 'name'> & { dishes?: PlainDish[] }): string =>
  name || dishes.map(getDishTitle).filter(Boolean).join(', ');
