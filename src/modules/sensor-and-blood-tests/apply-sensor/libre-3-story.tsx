import kit from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/gifs/1_kit.gif';
import findPlace from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/gifs/2_back_of_arm.gif';
import wipeArm from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/gifs/3_alcohol_wipe.gif';
import openApplicator from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/gifs/4_unscrew_top.gif';
import pressOn from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/gifs/5_sensor_application.gif';
import liftOff from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/gifs/6_sensor_reveal.gif';
import stickCover from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/gifs/7_sensor_cover.gif';
import libre3Sensor0 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-0.png';
import libre3Sensor1 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-1.png';
import libre3Sensor10 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-10-android.png';
import libre3Sensor11 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-11.png';
import libre3Sensor12 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-12.png';
import libre3Sensor13 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-13.png';
import libre3Sensor2 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-2.png';
import libre3Sensor3 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-3.png';
import libre3Sensor4 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-4.png';
import libre3Sensor5 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-5.png';
import libre3Sensor6 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-6.png';
import libre3Sensor7GB from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-7-gb.png';
import libre3Sensor7US from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-7-us.png';
import libre3Sensor8 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-8.png';
import libre3Sensor9 from 'assets/images/tasks/task/apply-blood-sugar-sensor/libre3/libre3-sensor-9-android.png';

import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { safetyPage } from '~/shared/task-screens/safety-pages';
import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';

import { ReaderAppLink } from '../reader-app/ReaderAppLink';
import type { SensorStory } from './sensor-story';
import { StackedGifsTutorial, type TutorialStep } from './StackedGifsTutorial';

const step = (number: number) => t('apply-blood-sugar-sensor.step-mini-title', { number });

const moves: readonly Omit<TutorialStep, 'title'>[] = [
  { image: kit, description: 'apply-blood-sugar-sensor.libre-3.step-1-description' },
  { image: findPlace, description: 'apply-blood-sugar-sensor.libre-3.step-2-description' },
  { image: wipeArm, description: 'apply-blood-sugar-sensor.libre-3.step-3-description' },
  { image: openApplicator, description: 'apply-blood-sugar-sensor.libre-3.step-4-description' },
  { image: pressOn, description: 'apply-blood-sugar-sensor.libre-3.step-5-description' },
  { image: liftOff, description: 'apply-blood-sugar-sensor.libre-3.step-6-description' },
  { image: stickCover, description: 'apply-blood-sugar-sensor.libre-3.step-7-description' },
];

export const libre3Story: SensorStory = {
  chatOrigin: 'blood_sugar_sensor_contact_us',
  accountPicture: libre3Sensor4,
  introduction: () => [
    {
      image: libre3Sensor0,
      miniTitle: t('apply-blood-sugar-sensor.mini-title-1'),
      title: t('apply-blood-sugar-sensor.title-1'),
      body: t('apply-blood-sugar-sensor.body-1'),
    },
    safetyPage('sensor'),
    { film: StoryVideoTitleKey.Libre3IntroSmall, turnsPageAtEnd: true },
    {
      image: libre3Sensor1,
      miniTitle: t('apply-blood-sugar-sensor.libre-3.mini-title-2'),
      title: t('apply-blood-sugar-sensor.libre-3.title-2'),
      body: t('apply-blood-sugar-sensor.libre-3.body-2'),
    },
    { film: StoryVideoTitleKey.Libre3SignInSmall, turnsPageAtEnd: true },
    {
      image: libre3Sensor2,
      miniTitle: t('apply-blood-sugar-sensor.libre-3.mini-title-3'),
      title: t('apply-blood-sugar-sensor.libre-3.title-3'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-3',
    },
    {
      image: libre3Sensor3,
      miniTitle: step(1),
      title: t('apply-blood-sugar-sensor.libre-3.title-4'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-4',
      content: <ReaderAppLink />,
    },
  ],
  signInCheck: {
    page: () => ({
      image: libre3Sensor5,
      miniTitle: t('apply-blood-sugar-sensor.libre-3.mini-title-6'),
      title: t('apply-blood-sugar-sensor.libre-3.title-6'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-6',
    }),
    confirm: 'apply-blood-sugar-sensor.libre-3.button-6-confirm',
    cancel: 'apply-blood-sugar-sensor.libre-3.button-6-cancel',
  },
  deleteApp: {
    page: () => ({
      image: libre3Sensor5,
      miniTitle: t('apply-blood-sugar-sensor.libre-3.mini-title-delete-app'),
      title: t('apply-blood-sugar-sensor.libre-3.title-delete-app'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-delete-app',
    }),
    confirm: 'apply-blood-sugar-sensor.libre-3.cta-delete-app',
  },
  steps: (isInBritain) => [
    {
      image: libre3Sensor6,
      miniTitle: step(3),
      title: t('apply-blood-sugar-sensor.libre-3.title-7'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-7',
    },
    {
      image: isInBritain ? libre3Sensor7GB : libre3Sensor7US,
      miniTitle: step(4),
      title: t('apply-blood-sugar-sensor.libre-3.title-8'),
      bullets: [
        { icon: 'CloseSmall', text: 'apply-blood-sugar-sensor.libre-3.body-8-bullet-points-1' },
        { icon: 'MenuLeftUneven', text: 'apply-blood-sugar-sensor.libre-3.body-8-bullet-points-2' },
      ],
    },
    {
      image: libre3Sensor13,
      miniTitle: step(5),
      title: t('apply-blood-sugar-sensor.libre-3.title-10-new'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-10-new',
    },
    {
      image: libre3Sensor8,
      miniTitle: step(6),
      title: t('apply-blood-sugar-sensor.libre-3.title-9'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-9',
    },
    { film: StoryVideoTitleKey.Libre3ApplySensorSmall, turnsPageAtEnd: true },
    {
      miniTitle: t('apply-blood-sugar-sensor.libre-3.mini-title-10'),
      title: t('apply-blood-sugar-sensor.libre-3.title-10'),
      content: (
        <StackedGifsTutorial steps={moves.map((move, index) => ({ ...move, title: step(index + 1) }))} />
      ),
    },
    {
      image: libre3Sensor9,
      miniTitle: step(7),
      title: t('apply-blood-sugar-sensor.libre-3.title-11'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-11-android',
    },
    {
      image: libre3Sensor10,
      miniTitle: step(8),
      title: t('apply-blood-sugar-sensor.libre-3.title-12'),
      richBody: 'apply-blood-sugar-sensor.libre-3.body-12-android',
    },
    {
      image: libre3Sensor11,
      miniTitle: t('apply-blood-sugar-sensor.libre-3.mini-title-13'),
      title: t('apply-blood-sugar-sensor.libre-3.title-13'),
      body: t('apply-blood-sugar-sensor.libre-3.body-13'),
    },
  ],
  ending: () => ({
    image: libre3Sensor12,
    miniTitle: t('apply-blood-sugar-sensor.libre-3.mini-title-14'),
    title: t('apply-blood-sugar-sensor.libre-3.title-14'),
    richBody: 'apply-blood-sugar-sensor.used-needle',
  }),
};
