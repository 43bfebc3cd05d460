import openApp from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_1.png';
import openAppGB from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_1_uk.png';
import holdPhone from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_2.png';
import seeLine from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_3.png';
import seeLineGB from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_3_uk.png';
import overnight from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_4.png';
import insights from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_5.png';
import levels from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_6.png';
import levelsGB from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_6_uk.png';
import alerts from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_7.png';
import alertsGB from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_7_uk.png';
import openLibre3 from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/libre3/check_sensor_1.png';
import seeLibre3Line from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/libre3/check_sensor_2.png';
import libre3Ready from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/libre3/check_sensor_3.png';
import libre3Insights from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/libre3/check_sensor_4.png';
import libre3LevelsGB from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/libre3/check_sensor_5_gb.png';
import libre3Levels from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/libre3/check_sensor_5_us.png';
import libre3AlertsGB from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/libre3/check_sensor_6_gb.png';
import libre3Alerts from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/libre3/check_sensor_6_us.png';
import type { ReactNode } from 'react';

import type { CgmSensorType } from '~/domain/test-programme/study';
import type { InformationPage } from '~/shared/task-screens/TaskStory';
import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';

interface Story {
  isInBritain: boolean;
  /** Buttons with which the member says whether the sensor works. */
  answers: ReactNode;
  finish: InformationPage['finish'];
}

type Pages = (story: Story) => InformationPage[];

const scannedSensor: Pages = ({ isInBritain, answers, finish }) => [
  {
    image: isInBritain ? openAppGB : openApp,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-1'),
    title: t('check-blood-sugar-sensor-is-working.title-1'),
    body: t('check-blood-sugar-sensor-is-working.description-1'),
  },
  {
    image: holdPhone,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-2'),
    title: t('check-blood-sugar-sensor-is-working.title-2'),
    body: t('check-blood-sugar-sensor-is-working.description-2'),
  },
  {
    image: isInBritain ? seeLineGB : seeLine,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-3'),
    title: t('check-blood-sugar-sensor-is-working.title-3'),
    body: t('check-blood-sugar-sensor-is-working.description-3'),
    foot: answers,
  },
  {
    image: overnight,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-4'),
    title: t('check-blood-sugar-sensor-is-working.title-4-simpler'),
    body: t('check-blood-sugar-sensor-is-working.description-4'),
  },
  {
    image: insights,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-5'),
    title: t('check-blood-sugar-sensor-is-working.title-5'),
    body: t('check-blood-sugar-sensor-is-working.description-5'),
  },
  normalLevels(isInBritain),
  {
    image: isInBritain ? alertsGB : alerts,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-7'),
    title: t('check-blood-sugar-sensor-is-working.title-7'),
    body: t('check-blood-sugar-sensor-is-working.description-7'),
    finish,
  },
];

const normalLevels = (isInBritain: boolean): InformationPage => ({
  image: isInBritain ? levelsGB : levels,
  miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-6'),
  title: t('check-blood-sugar-sensor-is-working.title-6'),
  richBody: 'check-blood-sugar-sensor-is-working.description-6',
});

const streamingSensor: Pages = ({ isInBritain, answers, finish }) => [
  {
    image: isInBritain ? seeLineGB : seeLine,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-3'),
    title: t('check-blood-sugar-sensor-is-working.title-3'),
    body: t('check-blood-sugar-sensor-is-working.libre-2-plus.description-3'),
    foot: answers,
  },
  {
    image: overnight,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-4'),
    title: t('check-blood-sugar-sensor-is-working.libre-2-plus.title-4'),
    body: t('check-blood-sugar-sensor-is-working.description-4'),
  },
  {
    image: insights,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-5'),
    title: t('check-blood-sugar-sensor-is-working.libre-2-plus.title-5'),
    body: t('check-blood-sugar-sensor-is-working.libre-2-plus.description-5'),
  },
  normalLevels(isInBritain),
  {
    image: isInBritain ? alertsGB : alerts,
    miniTitle: t('check-blood-sugar-sensor-is-working.mini-title-7'),
    title: t('check-blood-sugar-sensor-is-working.libre-2-plus.title-7'),
    body: t('check-blood-sugar-sensor-is-working.description-7'),
    finish,
  },
];

const libre3: Pages = ({ isInBritain, answers, finish }) => [
  {
    image: openLibre3,
    miniTitle: t('check-blood-sugar-sensor-libre-3.mini-title-1'),
    title: t('check-blood-sugar-sensor-libre-3.title-1'),
    body: t('check-blood-sugar-sensor-libre-3.description-1'),
  },
  {
    image: seeLibre3Line,
    miniTitle: t('check-blood-sugar-sensor-libre-3.mini-title-2'),
    title: t('check-blood-sugar-sensor-libre-3.title-2'),
    body: t('check-blood-sugar-sensor-libre-3.description-2'),
    foot: answers,
  },
  {
    image: libre3Ready,
    miniTitle: t('check-blood-sugar-sensor-libre-3.mini-title-3'),
    title: t('check-blood-sugar-sensor-libre-3.title-3'),
    body: t('check-blood-sugar-sensor-libre-3.description-3'),
  },
  {
    image: libre3Insights,
    miniTitle: t('check-blood-sugar-sensor-libre-3.mini-title-4'),
    title: t('check-blood-sugar-sensor-libre-3.title-4'),
    body: t('check-blood-sugar-sensor-libre-3.description-4'),
  },
  {
    image: isInBritain ? libre3LevelsGB : libre3Levels,
    miniTitle: t('check-blood-sugar-sensor-libre-3.mini-title-5'),
    title: t('check-blood-sugar-sensor-libre-3.title-5'),
    richBody: 'check-blood-sugar-sensor-libre-3.description-5',
  },
  {
    image: isInBritain ? libre3AlertsGB : libre3Alerts,
    miniTitle: t('check-blood-sugar-sensor-libre-3.mini-title-6'),
    title: t('check-blood-sugar-sensor-libre-3.title-6'),
    body: t('check-blood-sugar-sensor-libre-3.description-6'),
    finish,
  },
];

export const checkSensorPages: Readonly<Record<CgmSensorType, Pages>> = {
  LIBRE_14_DAY: scannedSensor,
  LIBRE_2_PLUS: streamingSensor,
  LIBRE_3: libre3,
};
