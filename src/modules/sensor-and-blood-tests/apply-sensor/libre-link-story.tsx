import applySensor1 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_1.png';
import applySensor12 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_12.png';
import applySensor2 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_2_1.png';
import applySensor3 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_3.png';
import applySensor4 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_4.png';
import applySensor5 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_5.png';
import applySensor5Check from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_5_1.png';
import applySensor6 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_6.png';
import applySensor6UK from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_6_uk.png';
import applySensor7 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_7.png';
import applySensor8 from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_8.png';
import activateSensor from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_activate_1.png';
import placeSensor from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_apply_1.png';
import assembleSensor from 'assets/images/tasks/task/apply-blood-sugar-sensor/apply_sensor_assemble_1.png';
import type { ImageSourcePropType } from 'react-native';

import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { safetyPage } from '~/shared/task-screens/safety-pages';
import type { FilmPage, InformationPage, TaskPage } from '~/shared/task-screens/TaskStory';
import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';

import { ReaderAppLink } from '../reader-app/ReaderAppLink';
import type { SensorStory } from './sensor-story';

const step = (number: number) => t('apply-blood-sugar-sensor.step-mini-title', { number });

const welcome = (title: string): TaskPage[] => [
  {
    image: applySensor1,
    miniTitle: t('apply-blood-sugar-sensor.mini-title-1'),
    title,
    body: t('apply-blood-sugar-sensor.body-1'),
  },
  safetyPage('sensor'),
  {
    film: StoryVideoTitleKey.KivTestKitBloodSugarBiology,
    progressText: t('apply-blood-sugar-sensor.intro-video-progress'),
    turnsPageAtEnd: true,
  },
  {
    image: applySensor2,
    miniTitle: t('apply-blood-sugar-sensor.libre-1.mini-title-2'),
    title: t('apply-blood-sugar-sensor.libre-1.title-2'),
    richBody: 'apply-blood-sugar-sensor.libre-1.body-2',
  },
];

const getApp = (richBody: InformationPage['richBody']): InformationPage => ({
  image: applySensor3,
  miniTitle: step(1),
  title: t('apply-blood-sugar-sensor.libre-1.title-3'),
  richBody,
  content: <ReaderAppLink />,
});

const prepareApp = (isInBritain: boolean): InformationPage[] => [
  {
    image: applySensor5,
    miniTitle: step(3),
    title: t('apply-blood-sugar-sensor.libre-1.title-6'),
    richBody: 'apply-blood-sugar-sensor.libre-1.body-6',
  },
  {
    image: isInBritain ? applySensor6UK : applySensor6,
    miniTitle: step(4),
    title: t('apply-blood-sugar-sensor.libre-1.title-7'),
    bullets: [
      { icon: 'CloseSmall', text: 'apply-blood-sugar-sensor.libre-1.body-7-bullet-points-1' },
      { icon: 'MenuLeftUneven', text: 'apply-blood-sugar-sensor.libre-1.body-7-bullet-points-2' },
    ],
  },
];

/** Returns one film for each step. The member turns the page after each step. */
const moves = (
  label:
    | 'apply-blood-sugar-sensor.assemble.step-label'
    | 'apply-blood-sugar-sensor.apply.step-label'
    | 'apply-blood-sugar-sensor.activate.step-label',
  films: readonly StoryVideoTitleKey[],
) =>
  films.map((film, index): FilmPage => ({
    film,
    progressText: t(label, { index: index + 1, count: films.length }),
  }));

const part = (
  name: 'assemble' | 'apply' | 'activate',
  image: ImageSourcePropType,
  films: readonly StoryVideoTitleKey[],
  richBody: InformationPage['richBody'] = `apply-blood-sugar-sensor.${name}.body`,
): TaskPage[] => [
  {
    image,
    miniTitle: t(`apply-blood-sugar-sensor.${name}.mini-title`),
    title: t(`apply-blood-sugar-sensor.${name}.title`),
    richBody,
  },
  ...moves(`apply-blood-sugar-sensor.${name}.step-label`, films),
];

const assembleAndApply = () => [
  ...part('assemble', assembleSensor, [
    StoryVideoTitleKey.ApplyBloodSugarSensorAssemble1,
    StoryVideoTitleKey.ApplyBloodSugarSensorAssemble2,
    StoryVideoTitleKey.ApplyBloodSugarSensorAssemble3,
    StoryVideoTitleKey.ApplyBloodSugarSensorAssemble4,
    StoryVideoTitleKey.ApplyBloodSugarSensorAssemble5,
    StoryVideoTitleKey.ApplyBloodSugarSensorAssemble6,
  ]),
  ...part('apply', placeSensor, [
    StoryVideoTitleKey.ApplyBloodSugarSensorApply1,
    StoryVideoTitleKey.ApplyBloodSugarSensorApply2,
    StoryVideoTitleKey.ApplyBloodSugarSensorApply3,
    StoryVideoTitleKey.ApplyBloodSugarSensorApply4,
    StoryVideoTitleKey.ApplyBloodSugarSensorApply5,
    StoryVideoTitleKey.ApplyBloodSugarSensorApply6,
  ]),
];

/** Instructions for the sensor that members scan with their phone. */
export const libreLinkStory: SensorStory = {
  chatOrigin: 'apply_blood_sugar_sensor_contact_us',
  accountPicture: applySensor4,
  introduction: () => [
    ...welcome(t('apply-blood-sugar-sensor.title-1')),
    getApp('apply-blood-sugar-sensor.libre-1.body-3'),
  ],
  signInCheck: {
    page: () => ({
      image: applySensor5Check,
      miniTitle: t('apply-blood-sugar-sensor.libre-1.mini-title-5'),
      title: t('apply-blood-sugar-sensor.libre-1.title-5'),
      richBody: 'apply-blood-sugar-sensor.libre-1.body-5',
    }),
    confirm: 'apply-blood-sugar-sensor.libre-1.button-5-confirm',
    cancel: 'apply-blood-sugar-sensor.libre-1.button-5-cancel',
    isCancelAbove: true,
  },
  deleteApp: {
    page: () => ({
      image: applySensor5Check,
      miniTitle: t('apply-blood-sugar-sensor.libre-1.mini-title-delete-app'),
      title: t('apply-blood-sugar-sensor.libre-1.title-delete-app'),
      richBody: 'apply-blood-sugar-sensor.libre-1.body-delete-app',
    }),
    confirm: 'apply-blood-sugar-sensor.libre-1.cta-delete-app',
  },
  steps: (isInBritain) => [
    ...prepareApp(isInBritain),
    {
      image: applySensor7,
      miniTitle: step(5),
      title: t('apply-blood-sugar-sensor.libre-1.title-8'),
      richBody: 'apply-blood-sugar-sensor.libre-1.body-8',
    },
    {
      image: applySensor8,
      miniTitle: step(6),
      title: t('apply-blood-sugar-sensor.libre-1.title-9'),
      bullets: [
        { icon: 'Plus', text: 'apply-blood-sugar-sensor.libre-1.body-9-bullet-points-1' },
        { icon: 'Tick', text: 'apply-blood-sugar-sensor.libre-1.body-9-bullet-points-2' },
        { icon: 'TickDouble', text: 'apply-blood-sugar-sensor.libre-1.body-9-bullet-points-3' },
      ],
    },
    {
      film: StoryVideoTitleKey.ApplyBloodSugarSensorTipsAndroidVersion,
      progressText: t('apply-blood-sugar-sensor.tips-before-you-begin'),
      turnsPageAtEnd: true,
    },
    ...assembleAndApply(),
    ...part('activate', activateSensor, [
      StoryVideoTitleKey.ApplyBloodSugarSensorActivate1AndroidVersion,
      StoryVideoTitleKey.ApplyBloodSugarSensorActivate2,
    ]),
  ],
  ending: () => ({
    image: applySensor12,
    miniTitle: t('apply-blood-sugar-sensor.libre-1.mini-title-14'),
    title: t('apply-blood-sugar-sensor.libre-1.title-14'),
    richBody: 'apply-blood-sugar-sensor.used-needle',
  }),
};

/** Instructions for the newer sensor, which sends its readings without a scan. */
export const libre2PlusStory: SensorStory = {
  ...libreLinkStory,
  introduction: () => [
    ...welcome(t('apply-blood-sugar-sensor.libre-2-plus.title-1')),
    getApp('apply-blood-sugar-sensor.libre-2-plus.body-3'),
  ],
  steps: (isInBritain) => [
    ...prepareApp(isInBritain),
    {
      image: applySensor7,
      miniTitle: step(5),
      title: t('apply-blood-sugar-sensor.libre-1.title-8'),
      richBody: 'apply-blood-sugar-sensor.libre-2-plus.body-8',
    },
    {
      image: applySensor8,
      miniTitle: step(6),
      title: t('apply-blood-sugar-sensor.libre-2-plus.title-9'),
      bullets: [
        { icon: 'Tick', text: 'apply-blood-sugar-sensor.libre-2-plus.body-9-bullet-points-1' },
        { icon: 'Tick', text: 'apply-blood-sugar-sensor.libre-2-plus.body-9-bullet-points-2' },
        { icon: 'TickDouble', text: 'apply-blood-sugar-sensor.libre-2-plus.body-9-bullet-points-3' },
      ],
    },
    {
      film: StoryVideoTitleKey.ApplyBloodSugarSensorTipsVersion2,
      progressText: t('apply-blood-sugar-sensor.tips-before-you-begin'),
      turnsPageAtEnd: true,
    },
    ...assembleAndApply(),
    ...part(
      'activate',
      activateSensor,
      [
        StoryVideoTitleKey.ApplyBloodSugarSensorActivate1AndroidVersion2,
        StoryVideoTitleKey.ApplyBloodSugarSensorActivate2V2,
      ],
      'apply-blood-sugar-sensor.activate.body-libre-2-plus',
    ),
  ],
};
