import { useNavigation } from '@react-navigation/native';

/** Whether a meal is being composed on a screen below this one. */
export const useAddMealScreenIsInStack = (): boolean =>
  useNavigation()
    .getState()
    ?.routes.some(({ name }) => name === 'AddMeal') ?? false;
