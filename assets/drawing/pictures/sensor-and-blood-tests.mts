/** Pictures of the stories about the blood-sugar sensor and the blood tests, one for each step. */
import { arm, finger } from '../parts/hands.mts';
import { at, box, decorative, type Picture } from '../parts/kit.mts';
import {
  applicator,
  applicatorCap,
  cover,
  cross,
  lancet,
  patch,
  plaster,
  postBox,
  readerApp,
  returnBox,
  sampleBag,
  sensor,
  sensorBox,
  sensorPack,
  speechBubble,
  waves,
  wipe,
} from '../parts/sensor-and-blood.mts';
import {
  bloodSpotCard,
  clipboard,
  clock,
  collectionDevice,
  drop,
  emptyPlate,
  glass,
  muffin,
  newTube,
  phone,
  scene,
  tick,
  tube,
} from '../parts/test-programme.mts';

const inFolder = (folder: string, pictures: Record<string, Picture>) =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [`images/tasks/task/${folder}/${name}`, picture]),
  );

const worn = arm(sensor());
/** A phone whose top is held against the arm. */
const scanning =
  at({ x: 300, y: -176, scale: 0.66, turn: -90 }, phone('')) +
  at({ x: 94, y: -176, scale: 0.6, turn: -90 }, waves());
const applying = arm(at({ x: -40, turn: 90, scale: 0.62 }, applicator()));
const deviceOnArm = arm(at({ y: 76, scale: 0.62 }, collectionDevice()));
const bloodDrop = at({ y: -40 }, drop(60));

const applySensor = {
  'apply_sensor_1.png': scene('cream', [266, 1.2, worn], [650, 1.15, sensorBox()]),
  'apply_sensor_2_1.png': scene(
    'teal',
    [300, 1.15, sensorBox()],
    [560, 1.05, readerApp.store],
    [740, 0.75, clock(10, 10)],
  ),
  'apply_sensor_3.png': scene('purple', [450, 1.35, readerApp.store]),
  'apply_sensor_4.png': scene('purple', [450, 1.35, readerApp.signIn]),
  'apply_sensor_5_1.png': scene('lime', [450, 1.35, readerApp.signedIn]),
  'apply_sensor_5.png': scene('orange', [450, 1.35, readerApp.permission]),
  'apply_sensor_6.png': scene('teal', [450, 1.35, readerApp.home('mg/dL')]),
  'apply_sensor_6_uk.png': scene('teal', [450, 1.35, readerApp.home('mmol/L')]),
  'apply_sensor_7.png': scene(
    'orange',
    [250, 1.3, sensorPack()],
    [470, 1.5, applicator()],
    [680, 1.5, wipe()],
  ),
  'apply_sensor_8.png': scene('pink', [450, 1.25, arm(patch())]),
  'apply_sensor_12.png': scene('lime', [266, 1.2, worn], [650, 1.1, readerApp.ready]),
  'apply_sensor_assemble_1.png': scene(
    'teal',
    [320, 1.5, sensorPack({ isOpen: true })],
    [610, 1.7, applicator()],
  ),
  'apply_sensor_apply_1.png': scene('pink', [450, 1.25, applying]),
  'apply_sensor_activate_1.png': scene('purple', [350, 1.25, worn + scanning]),
};

const applyLibre3 = {
  'libre3-sensor-0.png': scene('cream', [266, 1.2, arm(sensor(24))], [650, 1.2, applicator()]),
  'libre3-sensor-1.png': scene('teal', [320, 1.7, applicator()], [600, 1.15, readerApp.store]),
  'libre3-sensor-2.png': scene('orange', [300, 1.2, clipboard()], [600, 1.1, readerApp.signIn]),
  'libre3-sensor-3.png': scene('purple', [450, 1.35, readerApp.store]),
  'libre3-sensor-4.png': scene('purple', [450, 1.35, readerApp.signIn]),
  'libre3-sensor-5.png': scene('lime', [450, 1.35, readerApp.signedIn]),
  'libre3-sensor-6.png': scene('orange', [450, 1.35, readerApp.permission]),
  'libre3-sensor-7-gb.png': scene('teal', [450, 1.35, readerApp.home('mmol/L')]),
  'libre3-sensor-7-us.png': scene('teal', [450, 1.35, readerApp.home('mg/dL')]),
  'libre3-sensor-8.png': scene('orange', [320, 1.9, applicator()], [600, 1.9, wipe()]),
  'libre3-sensor-9-android.png': scene('purple', [350, 1.25, arm(sensor(24)) + scanning]),
  'libre3-sensor-10-android.png': scene('teal', [450, 1.35, readerApp.warmUp]),
  'libre3-sensor-11.png': scene('lime', [266, 1.2, arm(sensor(24))], [650, 1.6, glass()]),
  'libre3-sensor-12.png': scene('lime', [266, 1.2, arm(sensor(24))], [650, 1.1, readerApp.ready]),
  'libre3-sensor-13.png': scene('pink', [450, 1.25, arm(patch())]),
};

const sensorIsWorking = {
  'check_blood_sugar_sensor_is_working_preview.png': scene(
    'lime',
    [266, 1.2, worn],
    [650, 1.1, readerApp.ready],
  ),
  'check_blood_sugar_sensor_is_working_1.png': scene('teal', [450, 1.35, readerApp.home('mg/dL', 'Scan')]),
  'check_blood_sugar_sensor_is_working_1_uk.png': scene('teal', [
    450,
    1.35,
    readerApp.home('mmol/L', 'Scan'),
  ]),
  'check_blood_sugar_sensor_is_working_2.png': scene('purple', [350, 1.25, worn + scanning]),
  'check_blood_sugar_sensor_is_working_3.png': scene('lime', [450, 1.35, readerApp.value('mg/dL')]),
  'check_blood_sugar_sensor_is_working_3_uk.png': scene('lime', [450, 1.35, readerApp.value('mmol/L')]),
  'check_blood_sugar_sensor_is_working_4.png': scene('cream', [266, 1.2, worn], [660, 1.5, clock(22, 0)]),
  'check_blood_sugar_sensor_is_working_5.png': scene(
    'orange',
    [300, 1.5, muffin('breakfast')],
    [600, 1.15, readerApp.scan],
  ),
  'check_blood_sugar_sensor_is_working_6.png': scene('teal', [450, 1.35, readerApp.normal('mg/dL')]),
  'check_blood_sugar_sensor_is_working_6_uk.png': scene('teal', [450, 1.35, readerApp.normal('mmol/L')]),
  'check_blood_sugar_sensor_is_working_7.png': scene('pink', [450, 1.35, readerApp.low('mg/dL')]),
  'check_blood_sugar_sensor_is_working_7_uk.png': scene('pink', [450, 1.35, readerApp.low('mmol/L')]),
};

const libre3IsWorking = {
  'check_sensor_1.png': scene('purple', [266, 1.2, arm(sensor(24))], [650, 1.1, readerApp.opening]),
  'check_sensor_2.png': scene('lime', [450, 1.35, readerApp.curve]),
  'check_sensor_3.png': scene('cream', [266, 1.2, arm(sensor(24))], [650, 1.1, readerApp.ready]),
  'check_sensor_4.png': scene('orange', [300, 1.5, muffin('breakfast')], [600, 1.15, readerApp.curve]),
  'check_sensor_5_gb.png': scene('teal', [450, 1.35, readerApp.normal('mmol/L')]),
  'check_sensor_5_us.png': scene('teal', [450, 1.35, readerApp.normal('mg/dL')]),
  'check_sensor_6_gb.png': scene('pink', [450, 1.35, readerApp.low('mmol/L')]),
  'check_sensor_6_us.png': scene('pink', [450, 1.35, readerApp.low('mg/dL')]),
};

const testSensor = {
  'check_sensor_preview.png': scene('cream', [266, 1.2, worn], [650, 1.1, readerApp.scan]),
  'check_sensor_ll_1_android.png': scene('teal', [450, 1.35, readerApp.scan]),
  'check_sensor_ll_2.png': scene('purple', [350, 1.25, worn + scanning]),
  'check_sensor_ll_3_gb.png': scene('lime', [266, 1.2, worn], [650, 1.15, readerApp.value('mmol/L')]),
  'check_sensor_ll_3_us.png': scene('lime', [266, 1.2, worn], [650, 1.15, readerApp.value('mg/dL')]),
  'check_sensor_l3_gb.png': scene(
    'lime',
    [266, 1.2, arm(sensor(24))],
    [650, 1.15, readerApp.value('mmol/L')],
  ),
  'check_sensor_l3_us.png': scene('lime', [266, 1.2, arm(sensor(24))], [650, 1.15, readerApp.value('mg/dL')]),
};

const removeSensor = {
  'return_sensor_1.png': scene('cream', [450, 1.25, worn]),
  'return_sensor_2.png': scene('pink', [400, 1.25, arm(sensor() + at({ x: 62, y: -40 }, plaster()))]),
  'return_sensor_3.png': scene('orange', [
    400,
    1.25,
    arm(patch(36) + at({ x: 44, y: -50, turn: 40 }, sensor())),
  ]),
  'return_sensor_4.png': scene('teal', [320, 1.2, at({ y: -90 }, sensor(90))], [600, 1.7, wipe()]),
  'return_sensor_holding.png': scene(
    'lime',
    [300, 1.2, arm(patch(36))],
    [650, 1, at({ y: -74 }, sensor(74))],
  ),
};

const bloodSpots = {
  'blood_test_preview.png': scene('pink', [400, 1.45, bloodSpotCard()], [680, 1.25, bloodDrop]),
  'blood_test_1.png': scene('pink', [310, 1.25, bloodSpotCard()], [600, 1.5, lancet()], [710, 1, bloodDrop]),
  'blood_test_2.png': scene('orange', [300, 1.6, glass()], [560, 1.5, wipe()]),
  'blood_test_3.png': scene('pink', [340, 1.45, finger(at({ y: -22 }, drop(26)))], [580, 1.7, lancet()]),
  'blood_test_4.png': scene('purple', [450, 1.5, bloodSpotCard() + at({ x: 94, y: -206 }, drop(34))]),
  'blood_test_5.png': scene(
    'lime',
    [300, 1.15, bloodSpotCard()],
    [620, 1.2, phone(at({ y: -140, scale: 0.46 }, bloodSpotCard()))],
  ),
  'blood_test_6.png': scene('cream', [360, 1.4, bloodSpotCard()], [670, 1.4, clock(13, 0)]),
};

const device = {
  'do_blood_test_tasso_preview.png': scene('pink', [450, 1.25, deviceOnArm]),
  'do_blood_test_tasso_1.png': scene('pink', [310, 1.4, collectionDevice()], [600, 1.4, tube()]),
  'do_blood_test_tasso_2.png': scene('orange', [400, 1.55, tube()], [560, 1.25, bloodDrop]),
  'do_blood_test_tasso_3.png': scene('purple', [330, 1.4, speechBubble()], [620, 1.4, tube()]),
  'do_blood_test_tasso_assemble_1.png': scene(
    'cream',
    [250, 1.4, wipe()],
    [450, 1.35, collectionDevice()],
    [650, 1.3, tube()],
  ),
  'do_blood_test_tasso_collect_1.png': scene('pink', [276, 1.2, deviceOnArm], [670, 1.4, clock(10, 5)]),
  'do_blood_test_tasso_package_1.png': scene(
    'teal',
    [290, 1.35, sampleBag(at({ scale: 0.75 }, tube()))],
    [610, 1.25, returnBox()],
  ),
  'do_blood_test_tasso_confirmation.png': scene(
    'lime',
    [420, 1.55, tube()],
    [570, 1.6, at({ y: -44 }, tick())],
  ),
  'do_blood_test_tasso_post.png': scene('cream', [320, 1.25, returnBox()], [640, 1.25, postBox()]),
};

const scanTube = phone(at({ y: -92, scale: 0.7 }, tube()));
const tubeCodes = {
  'scan_tube_barcode.png': scene(
    'purple',
    [340, 1.5, newTube()],
    [580, 1.25, phone(at({ y: -92, scale: 0.7 }, newTube()))],
  ),
  'scan_wrong_tube_barcode.png': scene('pink', [400, 1.5, newTube()], [560, 1.8, at({ y: -40 }, cross())]),
};

const research = {
  'research_blood_test_1.png': scene('purple', [340, 1.5, tube()], [560, 1.35, bloodDrop]),
  'research_blood_test_2.png': scene('lime', [450, 1.15, emptyPlate()]),
  'research_blood_test_3.png': scene('purple', [340, 1.5, tube()], [580, 1.25, scanTube]),
  'research_blood_test_4.png': scene(
    'orange',
    [320, 1.45, at({ turn: 24, x: 20 }, tube())],
    [620, 1.5, clock(8, 30)],
  ),
  'research_blood_test_5.png': scene(
    'teal',
    [290, 1.35, sampleBag(at({ scale: 0.75 }, tube()))],
    [610, 1.25, returnBox()],
  ),
  'research_blood_test_6.png': scene('cream', [420, 1.35, returnBox()], [640, 1.6, at({ y: -44 }, tick())]),
};

const mailSample = {
  'mail_blood_sample_preview.png': scene('cream', [320, 1.25, returnBox()], [640, 1.25, postBox()]),
  'mail_blood_sample_1.png': scene('pink', [400, 1.5, bloodSpotCard()], [670, 1.5, at({ y: -44 }, tick())]),
  'mail_blood_sample_2.png': scene('teal', [
    450,
    1.5,
    sampleBag(at({ scale: 0.68, y: -30 }, bloodSpotCard())),
  ]),
  'mail_blood_sample_3.png': scene(
    'cream',
    [290, 1, sampleBag(at({ scale: 0.68, y: -30 }, bloodSpotCard()))],
    [600, 1.35, returnBox()],
  ),
  'mail_blood_sample_1_tasso.png': scene(
    'orange',
    [320, 1.25, returnBox(at({ scale: 0.7 }, drop(30)))],
    [640, 1.25, postBox()],
  ),
};

/** An animation from 0 to 1 that pauses at the end. */
const move = (draw: (done: number) => string): Picture => ({
  width: 981,
  height: 600,
  pixels: 654,
  frames: [0, 0, 0, 0.08, 0.22, 0.4, 0.6, 0.78, 0.92, 1, 1, 1, 1, 1].map(
    (done) => box(0, 0, 981, 600, 0, decorative.teal[300]) + draw(done),
  ),
  body: '',
});

const closeArm = (...things: string[]) => at({ x: 400, y: 590, scale: 1.65 }, arm(things.join('')));
const toArm = (distance: number) => at({ x: distance - 8, turn: 90, scale: 0.72 }, applicator());

const libre3Moves = {
  '1_kit.gif': move(
    (done) =>
      at({ x: 330, y: 480, scale: 2, opacity: 0.3 + 0.7 * done }, applicator()) +
      at({ x: 900 - 250 * done, y: 480, scale: 2 }, wipe()),
  ),
  '2_back_of_arm.gif': move((done) => closeArm(patch(16 + 34 * done))),
  '3_alcohol_wipe.gif': move((done) =>
    closeArm(patch(), at({ x: -60 + 120 * done, y: 44 - 20 * done }, wipe())),
  ),
  '4_unscrew_top.gif': move(
    (done) =>
      at({ x: 490 + 210 * done, y: 540, turn: 14 * done, scale: 2 }, applicatorCap()) +
      at({ x: 490 - 150 * done, y: 486 - 40 * done, scale: 2 }, applicator()),
  ),
  '5_sensor_application.gif': move((done) => closeArm(patch(), toArm(150 * (1 - done)))),
  '6_sensor_reveal.gif': move((done) => closeArm(sensor(26), toArm(170 * done))),
  '7_sensor_cover.gif': move((done) =>
    closeArm(sensor(26), at({ x: 130 * (1 - done), y: -60 * (1 - done), opacity: 0.92 }, cover())),
  ),
};

export const sensorAndBloodTestPictures: Record<string, Picture> = {
  ...inFolder('apply-blood-sugar-sensor', applySensor),
  ...inFolder('apply-blood-sugar-sensor/libre3', applyLibre3),
  ...inFolder('apply-blood-sugar-sensor/libre3/gifs', libre3Moves),
  ...inFolder('check-blood-sugar-sensor-is-working', sensorIsWorking),
  ...inFolder('check-blood-sugar-sensor-is-working/libre3', libre3IsWorking),
  ...inFolder('check-blood-sugar-sensor', testSensor),
  ...inFolder('remove-blood-sugar-sensor', removeSensor),
  ...inFolder('do-blood-test', bloodSpots),
  ...inFolder('do-blood-test-tasso', device),
  ...inFolder('scan-barcode', tubeCodes),
  ...inFolder('do-research-blood-test', research),
  ...inFolder('mail-blood-sample', mailSample),
};
