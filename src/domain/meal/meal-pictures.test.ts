import { getMealImageUrl, photoUrls } from './meal-pictures';
import { kivPlentaFoodIds, mealContainsPlenta } from './plenta';

const pictures = (...urls: string[]) => urls.map((url) => ({ url }));
const dish = (id: string, foodId: string, more = {}) => ({
  id,
  servings: [{ id, quantity: '1', food: { id: foodId, name: 'Food', photos: pictures(`${foodId}.jpg`) } }],
  ...more,
});

it('an item shows its own photo, then that of the fallback, then the first of its list', () => {
  const item = { photos: pictures('first', 'second'), scraped_photo_url: 'scraped' };
  expect(photoUrls({ ...item, photo: { url: 'own' } }, { photos: pictures('other') })).toBe('own');
  expect(photoUrls(item, { photos: pictures('', 'other') })).toBe('other');
  expect(photoUrls(item)).toBe('first');
  expect(photoUrls({ photos: [], scraped_photo_url: 'scraped' })).toBe('scraped');
  expect(photoUrls({ photo: null })).toBeUndefined();
});

it('a meal shows its own picture, or else that of Plenta, of another dish or of a food', () => {
  const soup = dish('1', 'soup', { photos: pictures('soup-dish.jpg') });
  const plenta = dish('2', kivPlentaFoodIds[1]!, { photos: pictures('plenta-dish.jpg') });
  expect(getMealImageUrl({ dishes: [soup, plenta], photo: { url: 'meal.jpg' } })).toBe('meal.jpg');
  expect(getMealImageUrl({ dishes: [soup, plenta] })).toBe('plenta-dish.jpg');
  expect(getMealImageUrl({ dishes: [soup] })).toBe('soup-dish.jpg');
  expect(getMealImageUrl({ dishes: [dish('3', 'bread')] })).toBe('bread.jpg');
  expect(getMealImageUrl({})).toBeUndefined();
  expect([{ dishes: [soup, plenta] }, { dishes: [soup] }, {}].map(mealContainsPlenta)).toEqual([
    true,
    false,
    false,
  ]);
});
