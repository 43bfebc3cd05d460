/** Pictures of food and meal categories. The centre is empty, because the category's name is shown there. */
import { emoji, type Picture } from '../parts/kit.mts';

const around = (first: string, second: string, third = first): Picture => ({
  width: 300,
  height: 200,
  body:
    emoji(first, 92, { x: 54, y: 4, turn: -14 }) +
    emoji(third, 72, { x: 240, y: 8, turn: 18 }) +
    emoji(second, 96, { x: 232, y: 197, turn: 12 }) +
    emoji(first, 60, { x: 66, y: 196, turn: -20 }),
});

const withoutColour = ({ body, ...size }: Picture): Picture => ({
  ...size,
  body: `<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#grey)">${body}</g>`,
});

const booster = around('broccoli', 'leafy-green', 'microbe');
const suppressor = around('doughnut', 'french-fries', 'microbe');

export const foodCategoryPictures: Record<string, Picture> = {
  'food/gut-booster-on-gray.png': booster,
  'food/gut-booster-on-gray-bw.png': withoutColour(booster),
  'food/gut-suppressor-on-gray.png': suppressor,
  'food/gut-suppressor-on-gray-bw.png': withoutColour(suppressor),
  'food/protein-on-gray.png': around('egg', 'fish', 'pea-pod'),
  'food/snacks-on-gray.png': around('popcorn', 'cookie', 'pretzel'),
  'food/dairy-and-eggs-on-gray.png': around('cheese-wedge', 'egg', 'glass-of-milk'),
  'food/vegetables-on-gray.png': around('carrot', 'broccoli', 'tomato'),
  'food/fruits-on-gray.png': around('strawberry', 'pineapple', 'grapes'),
  'food/meat-and-poultry-on-gray.png': around('poultry-leg', 'cut-of-meat', 'meat-on-bone'),
  'food/beans-and-legumes-on-gray.png': around('pea-pod', 'falafel', 'peanuts'),
  'food/breads-and-flours-on-gray.png': around('bread', 'baguette-bread', 'croissant'),
  'food/fish-and-seafood-on-gray.png': around('fish', 'shrimp', 'crab'),
  'food/grains-and-pasta-on-gray.png': around('spaghetti', 'cooked-rice', 'sheaf-of-rice'),
  'food/beverages-on-gray.png': around('hot-beverage', 'cup-with-straw', 'teapot'),
  'food/sauces-and-condiments-on-gray.png': around('salt', 'honey-pot', 'herb'),
  'food/spreads-and-nut-on-gray.png': around('butter', 'peanuts', 'honey-pot'),
  'food/nuts-and-seeds-on-gray.png': around('chestnut', 'peanuts', 'sunflower'),
  'food/oils-on-gray.png': around('olive', 'avocado', 'coconut'),
  'meal/breakfast-on-gray.png': around('pancakes', 'croissant', 'hot-beverage'),
  'meal/sides-on-gray.png': around('green-salad', 'dumpling', 'roasted-sweet-potato'),
  'meal/dinner-on-gray.png': around('curry-rice', 'shallow-pan-of-food', 'spaghetti'),
  'meal/snacks-on-gray.png': around('banana', 'cookie', 'peanuts'),
  'meal/lunch-on-gray.png': around('stuffed-flatbread', 'green-salad', 'sandwich'),
  'meal/dessert-on-gray.png': around('shortcake', 'ice-cream', 'custard'),
};
