import { CgmSensorType } from '~/domain/test-programme/study';
import { readTimelinePages } from '~/domain/test-programme/timeline-pages';
import { calculateTimelineSchedule } from '~/domain/test-programme/timeline-schedule';

import { taskRoutes } from './task-routes';

/** Tasks that have a web page instead of a screen. */
const openedByArticle = ['SETUP_FREEZE_MEALS', 'DEFROST_MEAL'];

test.each([
  {
    isCookiesSetMeal: false,
    hasTassoDevice: false,
    hasCgmSensor: true,
    cgmSensorType: CgmSensorType.LIBRE_3,
  },
  { isCookiesSetMeal: true, hasTassoDevice: true, hasCgmSensor: false },
])('every task that the schedule asks for opens a screen: %o', (kit) => {
  const { byKey } = calculateTimelineSchedule(kit);
  const tasks = readTimelinePages({ cms: '', helpCentre: '' })
    .flat()
    .flatMap(({ contentType, eventType: { key } }) => (contentType === 'task' && byKey[key] ? key : []));
  expect(tasks).toContain('SELECT_START_DATE');
  expect(tasks.filter((key) => !taskRoutes[key] && !openedByArticle.includes(key))).toEqual([]);
});
