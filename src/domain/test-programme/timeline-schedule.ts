import type { ContentBlock } from './content-blocks';
import { CgmSensorType } from './study';
import type { DaySlot, TimelineSchedule } from './timeline';
import { lessonsByDay } from './timeline-lessons';

export interface KitContents {
  isCookiesSetMeal: boolean;
  hasTassoDevice: boolean;
  hasCgmSensor: boolean;
  cgmSensorType?: CgmSensorType;
}

type BlockDays = Record<string, string[]>;

/** Numbers the days of a block, starting with 1. */
const daysFromOne = (days: readonly (readonly string[])[]): BlockDays =>
  Object.fromEntries(days.map((keys, index) => [index + 1, [...keys]]));

const when = (applies: boolean, ...keys: string[]) => (applies ? keys : []);

const testDay = ({ isCookiesSetMeal, hasTassoDevice, hasCgmSensor }: KitContents): BlockDays => ({
  setup: [
    'MEET_YOUR_KIV_COURSE_CPA',
    'SELECT_START_DATE',
    'COMPLETE_HEALTH_ASSESSMENT',
    ...when(!isCookiesSetMeal, 'SETUP_FREEZE_MEALS'),
  ],
  '-1': [
    ...when(
      hasCgmSensor,
      'SETUP_GLUCOSE_MONITOR',
      'CONFIRM_GLUCOSE_MONITOR',
      'HAVE_QUESTIONS_ABOUT_YOUR_SENSOR',
    ),
    ...when(!isCookiesSetMeal, 'DEFROST_MEAL'),
    ...when(hasTassoDevice, 'HYDRATE_BEFORE_TEST_DAY'),
  ],
  1: [
    ...when(hasCgmSensor, 'CGM_SCAN_INITIAL'),
    'SETUP_STOOL_SAMPLE',
    isCookiesSetMeal ? 'TIME_YOUR_GUT_TRANSIT' : "WHAT'S_WITH_ALL_THE_MUFFINS_CPA",
    'RETURN_BLOOD_SAMPLES',
    'RETURN_STOOL_SAMPLE',
    ...when(hasTassoDevice, 'PREPARE_FOR_BLOOD_TEST_TASSO'),
  ],
  everyDay: ['LOG_GUT_TRANSIT_TIME'],
});

const block101 = ({ hasCgmSensor }: KitContents): BlockDays => ({
  ...daysFromOne([
    [
      'WELCOME_TO_ KIV_101_CPA',
      'DESCRIBE_YOUR_DIET_FFQ',
      hasCgmSensor ? 'HOW_TO_TEST_YOUR_OWN_MEALS_CPA' : 'HOW_TO_TEST_YOUR_OWN_MEALS_CPA_NS',
      'WHAT_IS_BLOOD_SUGAR_CONTROL_CPA',
      ...when(
        hasCgmSensor,
        'GET_THE_MOST_OUT_OF_YOUR_SENSOR_CPA',
        'PREPARE_FOR_YOUR_EXPERIMENTS_CPA',
        'BROWSE_EXPERIMENT_LIBRARY',
      ),
      'COMPLETE_ADVANCED_HEALTH_ASSESSMENT',
    ],
    [
      'WHAT_IS_BLOOD_FAT_CONTROL_CPA',
      'CALCULATING_BLOOD_FAT_CONTROL_CPA',
      'SEQUENCE_YOUR_FATS_EFFECTIVELY_CPA',
    ],
    ['WHAT_IS_THE_GUT_MICROBIOME_CPA', 'GET_TO_KNOW_YOUR_GUT_CPA', 'BRING_IT_ALL_TOGETHER_CPA'],
  ]),
  everyDay: ['LOG_GUT_TRANSIT_TIME'],
});

/** Some sensors last a day longer. They are removed on the day after the block's last one. */
function block102WithSensor(sensor: CgmSensorType | undefined): BlockDays {
  const lastsLonger = sensor === CgmSensorType.LIBRE_2_PLUS;
  return daysFromOne([
    ['WELCOME_TO_KIV_102_CPA'],
    [],
    [],
    [],
    [],
    [],
    ['THINK_BEYOND_FOOD_CPA'],
    ['FLATTEN_YOUR_BLOOD_SUGAR_CPA'],
    ['LIVING_WITHOUT_YOUR_SENSOR_CPA'],
    ['TODAY_YOUR_LAST_DAY_OF_TESTING_CPA', 'GRADUATION_CPA', ...when(!lastsLonger, 'REMOVE_GLUCOSE_MONITOR')],
    when(lastsLonger, 'REMOVE_GLUCOSE_MONITOR'),
  ]);
}

const block102WithoutSensor = (): BlockDays =>
  daysFromOne([
    ['WELCOME_TO_KIV_102_CPA_NS'],
    ['CALORIES_AND_BLOOD_SUGAR_CPA'],
    ['FOOD_COMBINATIONS_&_BLOOD_SUGAR_CPA'],
    ['FOOD_SEQUENCING_&_BLOOD_SUGAR_CPA'],
    ['PHYSICAL_ACTIVITY_&_BLOOD_SUGAR_CPA'],
    [],
    ['THINK_BEYOND_FOOD_CPA_NS'],
    ['FLATTEN_YOUR_BLOOD_SUGAR_CPA_NS'],
    [],
    ['GRADUATION_CPA_NS'],
  ]);

const planBlock = (block: Exclude<keyof typeof lessonsByDay, '103'>): BlockDays => ({
  ...daysFromOne(lessonsByDay[block]),
  everyDay: ['REFLECT_BIOLOGY_TASK'],
});

const timelineEvents = (kit: KitContents): TimelineSchedule['byBlockDay'] => ({
  pre_test: { setup: [] },
  test_day: testDay(kit),
  '101': block101(kit),
  '102': {
    ...(kit.hasCgmSensor ? block102WithSensor(kit.cgmSensorType) : block102WithoutSensor()),
    everyDay: ['LOG_GUT_TRANSIT_TIME'],
  },
  '103': daysFromOne(lessonsByDay['103']),
  '201': { setup: [], ...planBlock('201') },
  '202': planBlock('202'),
  '203': planBlock('203'),
  '301': planBlock('301'),
  '302': planBlock('302'),
  '401': planBlock('401'),
  '402': planBlock('402'),
  thrive: { everyDay: ['REFLECT_BIOLOGY_TASK'] },
});

const toDaySlot = (day: string): DaySlot => (day === 'setup' || day === 'everyDay' ? day : Number(day));

/**
 * Returns one place for each key: the last one. JavaScript sorts numeric keys such as "101" first. Recurring
 * tasks therefore get their place in "test_day" or "thrive".
 */
function getDaysByEventKey(byBlockDay: TimelineSchedule['byBlockDay']): TimelineSchedule['byKey'] {
  const byKey: TimelineSchedule['byKey'] = {};
  for (const [block, days] of Object.entries(byBlockDay) as [ContentBlock, BlockDays][]) {
    for (const [day, keys] of Object.entries(days)) {
      for (const key of keys) byKey[key] = [[block, toDaySlot(day)]];
    }
  }
  return byKey;
}

export function calculateTimelineSchedule(kit: KitContents): TimelineSchedule {
  const byBlockDay = timelineEvents(kit);
  return { byBlockDay, byKey: getDaysByEventKey(byBlockDay) };
}
