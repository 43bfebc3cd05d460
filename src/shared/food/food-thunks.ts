import type { Food } from '~/domain/meal/food';
import { createServiceThunk, type ServiceThunkApi } from '~/services/base/create-service-thunk';
import { getAlternativeFoodsById, getFoodById, scoreFoodWithId } from '~/services/monolith/food-requests';
import type { RootState } from '~/store/root-reducer';
import { selectStudyCountry } from '~/store/slices/auth-selectors';
import { FoodsSelectors, setFood } from '~/store/slices/food';
import type { AppThunk } from '~/store/store';
import { getUserCountryLocale } from '~/translations/locale';

/** Returns the complete record of a food. Lists and recognised meals contain only a part of it. */
export const getFoodDetails =
  (foodId: string): AppThunk<Promise<Food>> =>
  async (dispatch, getState) => {
    const held = FoodsSelectors.selectById(getState(), foodId);
    if (typeof held?.can_weigh_manually === 'boolean') return held;
    const country = selectStudyCountry(getState()) ?? getUserCountryLocale();
    const food = await getFoodById(dispatch, { id: foodId, country });
    dispatch(setFood(food));
    return food;
  };

export const getFoodScores = createServiceThunk('food/fetchScore', (foodId: string, { dispatch }) =>
  scoreFoodWithId(dispatch, { foodId }),
);

export const getAlternativeFoodsForFood = createServiceThunk(
  'foods/fetchAlternatives',
  (foodId: string, { dispatch, getState }: ServiceThunkApi<RootState>) =>
    getAlternativeFoodsById(dispatch, { foodId, country: selectStudyCountry(getState()) }),
);
