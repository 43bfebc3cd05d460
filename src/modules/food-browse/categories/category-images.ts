import beansAndLegumes from 'assets/images/food-cards/food/beans-and-legumes-on-gray.png';
import beverages from 'assets/images/food-cards/food/beverages-on-gray.png';
import breadsAndFlours from 'assets/images/food-cards/food/breads-and-flours-on-gray.png';
import eggsAndDairy from 'assets/images/food-cards/food/dairy-and-eggs-on-gray.png';
import fishAndSeafood from 'assets/images/food-cards/food/fish-and-seafood-on-gray.png';
import fruitsAndDriedFruits from 'assets/images/food-cards/food/fruits-on-gray.png';
import pastaAndGrains from 'assets/images/food-cards/food/grains-and-pasta-on-gray.png';
import gutBoostersBw from 'assets/images/food-cards/food/gut-booster-on-gray-bw.png';
import gutBoosters from 'assets/images/food-cards/food/gut-booster-on-gray.png';
import gutSuppressorsBw from 'assets/images/food-cards/food/gut-suppressor-on-gray-bw.png';
import gutSuppressors from 'assets/images/food-cards/food/gut-suppressor-on-gray.png';
import meatAndPoultry from 'assets/images/food-cards/food/meat-and-poultry-on-gray.png';
import nutsAndSeeds from 'assets/images/food-cards/food/nuts-and-seeds-on-gray.png';
import oils from 'assets/images/food-cards/food/oils-on-gray.png';
import proteins from 'assets/images/food-cards/food/protein-on-gray.png';
import saucesAndCondiments from 'assets/images/food-cards/food/sauces-and-condiments-on-gray.png';
import snacks from 'assets/images/food-cards/food/snacks-on-gray.png';
import spreads from 'assets/images/food-cards/food/spreads-and-nut-on-gray.png';
import vegetables from 'assets/images/food-cards/food/vegetables-on-gray.png';
import breakfast from 'assets/images/food-cards/meal/breakfast-on-gray.png';
import desserts from 'assets/images/food-cards/meal/dessert-on-gray.png';
import dinner from 'assets/images/food-cards/meal/dinner-on-gray.png';
import lunch from 'assets/images/food-cards/meal/lunch-on-gray.png';
import sidesAppetizers from 'assets/images/food-cards/meal/sides-on-gray.png';
import mealSnacks from 'assets/images/food-cards/meal/snacks-on-gray.png';
import type { ImageSourcePropType } from 'react-native';

import type { BrowseCategory, FoodsBrowseType } from '~/services/monolith/food-browse';

const images: Record<FoodsBrowseType, Readonly<Record<string, ImageSourcePropType | undefined>>> = {
  foods: {
    gut_boosters: gutBoosters,
    gut_boosters_bw: gutBoostersBw,
    gut_suppressors: gutSuppressors,
    gut_suppressors_bw: gutSuppressorsBw,
    proteins,
    snacks,
    eggs_and_dairy: eggsAndDairy,
    vegetables,
    fruits_and_dried_fruits: fruitsAndDriedFruits,
    meat_and_poultry: meatAndPoultry,
    beans_and_legumes: beansAndLegumes,
    breads_and_flours: breadsAndFlours,
    fish_and_seafood: fishAndSeafood,
    pasta_and_grains: pastaAndGrains,
    beverages,
    sauces_and_condiments: saucesAndCondiments,
    spreads,
    nuts_and_seeds: nutsAndSeeds,
    oils,
  },
  recipes: {
    breakfast,
    'sides-appetizers': sidesAppetizers,
    dinner,
    snacks: mealSnacks,
    lunch,
    desserts,
  },
};

/** Categories that stay locked until the member has gut results. */
export const LOCKABLE_CARDS: readonly string[] = ['gut_boosters', 'gut_suppressors'];

/** Returns the picture of a category, in black and white if it is locked. Some categories have none. */
export const getCategoryImage = (
  { search_name }: BrowseCategory,
  type: FoodsBrowseType,
  isLocked = false,
): ImageSourcePropType | undefined => images[type][isLocked ? `${search_name}_bw` : search_name];
