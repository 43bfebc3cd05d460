import { MealType } from '~/domain/meal/meal-type';
import { TimeAfterBreakfast } from '~/domain/set-meals/blood-test-times';
import { BloodTestType } from '~/domain/test-programme/study';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { setSelectedBloodTest, setSetMealType } from '~/store/slices/task';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

const due = { initialMode: TaskScreenMode.Incomplete };

/** Opens tasks of the test programme, whatever day it is. */
export function E2EFlows() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  const doBloodTest = () => {
    dispatch(
      setSelectedBloodTest({
        timeAfterBreakfast: TimeAfterBreakfast.SixHoursAfterBreakfast,
        bloodTestType: BloodTestType.TASSO,
      }),
    );
    navigation.navigate('DoYourBloodTest', due);
  };
  const eatSetMeal = (type: MealType) => {
    dispatch(setSetMealType(type));
    navigation.push('SetMealStart');
  };
  return (
    <DrawerExpandableRow label="End-to-end test flows">
      <NavigateToScreenDrawerRow routeName="SelectStudyStartDate" routeParams={due} />
      <DrawerRow textLabel="DoYourBloodTest" onPress={doBloodTest} />
      <DrawerRow textLabel="Eat breakfast cookies" onPress={() => eatSetMeal(MealType.BREAKFAST)} />
      <DrawerRow textLabel="Eat lunch cookies" onPress={() => eatSetMeal(MealType.LUNCH)} />
    </DrawerExpandableRow>
  );
}
