import { selectIsCookiesSetMeal } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** The set meal that the member is logging or changing. */
export function useSetMealDetails() {
  const { setMealType, selectedSetMealBarcode, setMealToEdit, setMealConfig } = useAppSelector(
    (state) => state.task,
  );
  const isCookiesSetMeal = useAppSelector(selectIsCookiesSetMeal);
  return { setMealType, selectedSetMealBarcode, setMealToEdit, setMealConfig, isCookiesSetMeal };
}
