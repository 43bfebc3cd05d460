import { selectIsCookiesSetMeal } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import { AppException } from '~/utils/app-exception';

/** The set meal that the member is logging or changing. */
export function useSetMealDetails() {
  const { setMealType, selectedSetMealBarcode, setMealToEdit, setMealConfig } = useAppSelector(
    (state) => state.task,
  );
  const isCookiesSetMeal = useAppSelector(selectIsCookiesSetMeal);
  return { setMealType, selectedSetMealBarcode, setMealToEdit, setMealConfig, isCookiesSetMeal };
}

/** Returns the type of the set meal. Throws if none has been chosen. */
export function useSetMealType() {
  const mealType = useAppSelector((state) => state.task.setMealType);
  if (!mealType) throw new AppException('SetMealType has not been set.');
  return mealType;
}
