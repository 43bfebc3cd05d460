import { useNavigation } from '@react-navigation/native';

/** Whether the `AddMeal` screen is open in this stack. */
export const useAddMealScreenIsInStack = (): boolean =>
  useNavigation()
    .getState()
    ?.routes.some(({ name }) => name === 'AddMeal') ?? false;
