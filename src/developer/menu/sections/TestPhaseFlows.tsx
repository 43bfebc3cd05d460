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
const { SixHoursAfterBreakfast, BeforeBreakfast } = TimeAfterBreakfast;

const kitSteps = [0, 1, 2, 3] as const;

const tasksBeforeMeals = [
  'DescribeDiet',
  'ApplyBloodSugarSensor',
  'TestBloodSugarSensor',
  'CheckBloodSugarSensor',
  'DoGutHealthTest',
  'DoBloodTestResearch',
  'FastBeforeBloodTestResearch',
] as const;

const bloodTests = [
  { type: BloodTestType.TASSO, time: SixHoursAfterBreakfast },
  { type: BloodTestType.DBS, time: SixHoursAfterBreakfast },
  { type: BloodTestType.NIGHTINGALE, time: BeforeBreakfast },
];

const tasksAfterBloodTest = [
  'MailBloodSample',
  'ReturnStoolSample',
  'RemoveBloodSugarSensor',
  'TimeGutTransitTime',
] as const;

/** Opens the screens of the test programme, whatever the member has already done. */
export function TestPhaseFlows() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  const eatSetMeal = (type: MealType) => {
    dispatch(setSetMealType(type));
    navigation.navigate('SetMealStart', due);
  };
  const doBloodTest = ({ type, time }: (typeof bloodTests)[number]) => {
    dispatch(setSelectedBloodTest({ timeAfterBreakfast: time, bloodTestType: type }));
    navigation.navigate('DoYourBloodTest', due);
  };
  return (
    <DrawerExpandableRow label="Test phase flows">
      <NavigateToScreenDrawerRow label="Results loading screens" routeName="DevYourResultsLoadingOptions" />
      <DrawerExpandableRow label="KitTracking" labelStyle="Light">
        {kitSteps.map((initialStep) => (
          <NavigateToScreenDrawerRow
            key={initialStep}
            label={`Step ${initialStep}`}
            routeName="KitTracking"
            // `shouldSkip` prevents the request for the member's own kit. Its status would replace
            // `initialStep`.
            routeParams={{ canHold: true, initialStep, shouldSkip: true }}
          />
        ))}
      </DrawerExpandableRow>
      <NavigateToScreenDrawerRow label="Onboarding" routeName="CheckNotifications" />
      <NavigateToScreenDrawerRow routeName="LibreLoginInfo" />
      <NavigateToScreenDrawerRow
        routeName="SelectStudyStartDate"
        routeParams={{ ...due, holdingEnabled: true }}
      />
      <NavigateToScreenDrawerRow routeName="PickStartDate" routeParams={{ canHold: true }} />
      {tasksBeforeMeals.map((task) => (
        <NavigateToScreenDrawerRow key={task} routeName={task} routeParams={due} />
      ))}
      <DrawerRow textLabel="SetMealStartBreakfast" onPress={() => eatSetMeal(MealType.BREAKFAST)} />
      <DrawerRow textLabel="SetMealStartLunch" onPress={() => eatSetMeal(MealType.LUNCH)} />
      {bloodTests.map((test) => (
        <DrawerRow
          key={test.type}
          textLabel={`DoYourBloodTest${test.type}`}
          onPress={() => doBloodTest(test)}
        />
      ))}
      {tasksAfterBloodTest.map((task) => (
        <NavigateToScreenDrawerRow key={task} routeName={task} routeParams={due} />
      ))}
      <NavigateToScreenDrawerRow routeName="FirstTimeLoggingOnboarding" routeParams={{ daysRemaining: 0 }} />
      <NavigateToScreenDrawerRow routeName="ResultsTimeline" />
      <NavigateToScreenDrawerRow routeName="RetestScanBox" />
      <NavigateToScreenDrawerRow routeName="ScanBox" routeParams={{ canHold: true }} />
      <NavigateToScreenDrawerRow routeName="BloodSpotBarcodeScanner" />
      <NavigateToScreenDrawerRow routeName="SetMealScanner" />
      <NavigateToScreenDrawerRow routeName="CompanionBloodSugarExperiments" />
    </DrawerExpandableRow>
  );
}
