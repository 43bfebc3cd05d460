/** Films about the blood-sugar sensor: how to apply and read it. */
import { holding, pointing } from '../parts/hands.mts';
import { at, box, disc, emoji, stroke } from '../parts/kit.mts';
import {
  all,
  appears,
  becomes,
  circles,
  EARLY,
  goes,
  isMarked,
  LATE,
  leaves,
  no,
  snap,
  still,
  sways,
  yes,
  type Act,
  type Place,
} from '../parts/moves.mts';
import { moon, sun, text } from '../parts/props.mts';
import {
  applicator,
  applicatorCap,
  patch,
  readerApp,
  sensor,
  sensorBox,
  sensorPack,
  sensorPackFront,
  waves,
  wipe,
} from '../parts/sensor-and-blood.mts';
import { phone } from '../parts/test-programme.mts';
import { clockRuns, curve, drops, hand, onArm, switchedOn, table, taps, type Shots } from './stage.mts';

/** The applicator in a hand, with its open side against the skin. */
const inHand = at({ turn: 90, scale: 0.62 }, applicator()) + at({ x: 96, scale: 0.8 }, holding(''));
const away: Place = { x: 170, y: -16 };
const needle = stroke('M0 2V24', '#FFFFFF', 4);
const bigWipe = at({ y: 30, scale: 0.8 }, wipe());
const worn = still(sensor());

const phoneAt = (screen: string) => at({ scale: 0.62, turn: -90 }, screen);
/** Moves the top of a phone to the sensor. */
const scans = onArm(
  worn,
  goes(phoneAt(phone('')), { x: 330 }, { x: 250 }),
  appears(at({ x: 74, turn: -90, scale: 0.6 }, waves()), {}, LATE),
);
const buzzes = onArm(
  worn,
  still(at({ x: 74, turn: -90, scale: 0.6 }, waves())),
  sways(phoneAt(phone('')), { x: 250 }, { y: 5 }, 12, [0.1, 0.6]),
  isMarked(yes, { x: 160, y: -70 }),
);

const opensApp = all(
  becomes((done) => (done < 0.5 ? appIcons : readerApp.opening), {}, [0.5, 0.52]),
  taps(-30, -190),
);
const appIcons = phone(
  [-200, -140, -80]
    .flatMap((y, row) =>
      [-42, 0, 42].map((x, column) => box(x - 16, y - 16, 32, 32, 9, row + column ? '#D9DCE6' : '#FFD100')),
    )
    .join('') + at({ x: -42, y: -200 }, sensor(11)),
);
const newSensor = phone(
  at({ y: -190 }, sensor(44)) +
    box(-56, -112, 112, 36, 18, '#FFD100') +
    text(0, -89, 'New sensor', { size: 14, anchor: 'middle' }),
);
const choosesNewSensor = all(still(newSensor), taps(10, -92));
const nfc = stroke(
  'M-10 -216A14 14 0 0 1 -10 -196M0 -222A22 22 0 0 1 0 -190M10 -228A30 30 0 0 1 10 -184',
  '#5654CD',
  5,
);
const turnsOnNfc = all(switchedOn(nfc), taps(14, -114));

const comesToArm = (from: Place, to: Place, ...more: Act[]) =>
  onArm(still(patch()), goes(inHand, from, to), ...more);

/** The line that shows how to align the parts. */
const mark = (x: number, y: number) => box(x - 5, y, 10, 26, 3, '#2D3246');
const markedPack = sensorPack({ isOpen: true }) + mark(0, -52);

const inPack = (from: Place, to: Place, isEmpty = false) =>
  all(
    still(sensorPack({ isOpen: true, isEmpty }), { scale: 1.3 }),
    goes(at({ scale: 1.05 }, applicator()) + at({ x: 50, y: -140, scale: 0.8 }, holding('')), from, to),
    still(sensorPackFront(), { scale: 1.3 }),
    still(table()),
  );

const showerAndSwim = onArm(
  worn,
  sways(at({ scale: 1.5 }, drops('#8CC7EC')), { x: 0, y: -30 }, { y: 26 }, 4),
  isMarked(yes, { x: 130, y: -70 }),
);
const readsByItself = all(
  onArm(worn),
  still(at({ x: 104, y: -132, scale: 0.58 }, readerApp.curve)),
  sways(at({ x: 0, y: -180, turn: 90, scale: 0.5 }, waves()), {}, { x: 6 }, 4),
);
const dayAndNight = (time: number) =>
  at({ x: 92, y: -250 }, Math.floor(time * 4) % 2 ? moon(0, 0, 36) : sun(0, 0, 30));

const tips = {
  everyEightHours: all(
    onArm(worn, still(phoneAt(phone('')), { x: 250 })),
    clockRuns(2, 10, { x: 100, y: -232 }, 46),
  ),
};

export const sensorFilms: Record<string, Shots> = {
  apply_blood_sugar_sensor_assemble_1: [
    all(
      goes(sensorPack(), { x: -60, y: -20, opacity: 0 }, { x: -76, scale: 0.8 }, LATE),
      goes(applicator(), { x: 60, y: -30, opacity: 0 }, { x: 84, scale: 0.95 }, LATE),
      goes(sensorBox(), { y: 0 }, { y: -170, scale: 0.6 }, EARLY),
    ),
    all(
      still(sensorPack(), { x: -76, scale: 0.8 }),
      still(applicator(), { x: 84, scale: 0.95 }),
      ...[-76, 84].map((x) =>
        appears(
          box(-54, -22, 108, 44, 10, '#FFFFFF') + text(0, 9, 'K7 204', { size: 26, anchor: 'middle' }),
          { x, y: -210 },
          EARLY,
        ),
      ),
      isMarked(yes, { x: 4, y: -270 }),
    ),
  ],
  apply_blood_sugar_sensor_assemble_2: [
    becomes(
      (done) => (done < 0.6 ? sensorPack() : sensorPack({ isOpen: true })),
      { y: -30, scale: 1.4 },
      [0.2, 0.6],
    ),
    all(still(table()), goes(sensorPack({ isOpen: true }), { y: -130, scale: 1.3 }, { y: -6, scale: 1.3 })),
  ],
  apply_blood_sugar_sensor_assemble_3: [
    all(
      goes(at({ scale: 1.35 }, applicator()), { y: -30 }, { y: -86 }, [0.4, 0.7]),
      sways(at({ scale: 1.35 }, applicatorCap()), { y: 0 }, { turn: 7 }, 3, [0.05, 0.5]),
    ),
    all(
      still(table()),
      goes(at({ scale: 1.1 }, applicator()), { y: -86 }, { x: -74, y: -86 }),
      goes(at({ scale: 1.1 }, applicatorCap()), { y: -6 }, { x: 84, y: -6 }),
      isMarked(yes, { x: 84, y: -100 }),
    ),
  ],
  apply_blood_sugar_sensor_assemble_4: [
    all(
      still(markedPack, { scale: 1.15 }),
      goes(at({ scale: 1.15 }, applicator() + mark(0, -36)), { x: 46, y: -150, turn: 14 }, { y: -150 }),
      appears(stroke('M0 -178V-64', '#FFE366', 5, 'stroke-dasharray="10 10"'), {}, LATE),
    ),
    all(
      still(markedPack, { scale: 1.15 }),
      still(applicator() + mark(0, -36), { y: -150, scale: 1.15 }),
      isMarked(yes, { x: 110, y: -130 }),
    ),
  ],
  apply_blood_sugar_sensor_assemble_5: [
    all(inPack({ y: -150 }, { y: -30 }), snap({ y: -220 }, 0.62)),
    all(
      still(hand(at({ y: 50, scale: 0.8 }, sensorPack()) + at({ y: -10, scale: 0.8 }, applicator())), {
        x: -20,
        y: -110,
      }),
      isMarked(no, { x: -20, y: -270 }, EARLY),
    ),
  ],
  apply_blood_sugar_sensor_assemble_6: [
    inPack({ y: -30 }, { y: -150 }, true),
    all(
      still(at({ y: 6 }, needle) + at({ y: 2, scale: 0.6 }, sensor(40)) + applicator(), {
        y: -110,
        scale: 1.3,
      }),
      goes(at({ scale: 0.5, turn: -12 }, pointing()), { x: 40, y: 60 }, { x: 14, y: -44 }),
      isMarked(no, { x: 74, y: -60 }),
    ),
  ],
  apply_blood_sugar_sensor_apply_1: [
    onArm(
      appears(patch(), {}, EARLY),
      goes(at({ scale: 0.5, turn: -50 }, pointing()), { x: 200, y: 60 }, { x: 40, y: 14 }),
    ),
    onArm(
      goes(patch(), { x: 0 }, { x: 0, y: 26 }),
      still(
        disc(-22, -46, 7, '#7A4522') + stroke('M10 -62L44 -40M18 -60L14 -48M30 -54L26 -42', '#B4675A', 5),
      ),
      isMarked(no, { x: 110, y: -60 }),
    ),
  ],
  apply_blood_sugar_sensor_apply_2: [
    onArm(still(patch()), sways(hand(bigWipe), { x: 10 }, { x: 26, y: 10 }, 4)),
    all(onArm(still(patch()), leaves(drops('#BFE0F4'))), clockRuns(10, 10.1, { x: 100, y: -220 }, 54)),
  ],
  apply_blood_sugar_sensor_apply_3: [
    comesToArm(away, { x: 0 }),
    all(comesToArm({ x: 0 }, { x: 0 }), isMarked(no, { x: 60, y: -270 }, EARLY)),
  ],
  apply_blood_sugar_sensor_apply_4: [
    comesToArm({ x: 12 }, { x: -10 }, snap({ x: 126, y: -24, scale: 0.8 }, 0.62)),
    all(comesToArm({ x: -10 }, { x: -10 }), clockRuns(10, 10.02, { x: 100, y: -250 }, 50)),
  ],
  apply_blood_sugar_sensor_apply_5: [
    all(
      onArm(worn, goes(inHand, { x: -10 }, { x: 96 }, [0.08, 0.45])),
      goes(
        at({ turn: 90, scale: 0.62 }, applicatorCap()),
        { x: 20, y: -110, opacity: 0 },
        { x: -10, y: -176 },
        LATE,
      ),
    ),
    onArm(worn, isMarked(yes, { x: 120, y: -60 }, EARLY)),
  ],
  apply_blood_sugar_sensor_apply_6: [
    onArm(worn, circles(at({ scale: 0.5, turn: -50 }, pointing()), 34)),
    onArm(worn, isMarked(yes, { x: 120, y: -60 }, EARLY)),
  ],
  apply_blood_sugar_sensor_activate_1_android: [opensApp, turnsOnNfc],
  apply_blood_sugar_sensor_activate_1_android_v2: [opensApp, choosesNewSensor],
  apply_blood_sugar_sensor_activate_1_apple: [
    opensApp,
    all(
      goes(readerApp.scan, {}, { turn: -14, y: 10 }),
      goes(
        stroke('M-50 0Q0 -26 50 0', '#FFE366', 9),
        { y: -336, opacity: 0 },
        { x: -80, y: -322, turn: -14 },
        LATE,
      ),
    ),
  ],
  apply_blood_sugar_sensor_activate_1_apple_v2: [opensApp, choosesNewSensor],
  apply_blood_sugar_sensor_activate_2: [scans, buzzes],
  apply_blood_sugar_sensor_activate_2_v2: [
    scans,
    all(
      clockRuns(10, 11, { x: -86, y: -90 }, 62),
      becomes((done) => (done < 1 ? readerApp.warmUp : readerApp.curve), { x: 74, scale: 0.9 }, [0.1, 0.8]),
    ),
  ],
  apply_blood_sugar_sensor_tips_android_version: [tips.everyEightHours, turnsOnNfc, showerAndSwim],
  apply_blood_sugar_sensor_tips_apple_version: [tips.everyEightHours, scans, showerAndSwim],
  apply_blood_sugar_sensor_tips_v2: [
    readsByItself,
    all(
      still(at({ x: -60, scale: 0.85 }, readerApp.curve)),
      still(moon(0, 0, 46), { x: 90, y: -210 }),
      isMarked(yes, { x: 90, y: -70 }),
    ),
    showerAndSwim,
  ],
  libre_3_intro_small: [
    all(goes(sensor(52), { y: -130, x: 0 }, { y: -130, x: -70 }), appears(coins(), { x: 76, y: -130 }, LATE)),
    readsByItself,
  ],
  libre_3_apply_sensor_small: [
    onArm(still(patch()), sways(hand(bigWipe), { x: 10 }, { x: 26, y: 10 }, 4)),
    (time) =>
      time < 0.5
        ? comesToArm(away, { x: -10 })(time * 2)
        : onArm(still(sensor(26)), goes(inHand, { x: -10 }, away))(time * 2 - 1),
  ],
  libre_3_sign_in_small: [
    all(still(readerApp.signIn), taps(8, -94)),
    all(still(readerApp.signedIn), isMarked(yes, { x: 100, y: -250 }, EARLY)),
  ],
  LL_kiv_test_kit_how_to_apply_blood_sugar_sensor: [
    onArm(appears(patch(), {}, EARLY), appears(sensor(), {}, LATE)),
    all(onArm(worn), dayAndNight),
    comesToArm(away, { x: 0 }),
  ],
  kiv_test_kit_blood_sugar_biology: [
    all(still(emoji('bread', 110), { y: -260 }), curve('M-100 -40C-50 -40 -40 -140 0 -140', '#EB7159')),
    all(
      still(emoji('bread', 110), { y: -260, opacity: 0.35 }),
      curve(
        'M0 -140C40 -140 50 -40 100 -40',
        '#2E8048',
        {},
        stroke('M-100 -40C-50 -40 -40 -140 0 -140', '#EB7159', 8),
      ),
    ),
    readsByItself,
  ],
};

function coins() {
  return [8, -8]
    .map(
      (y) =>
        disc(0, y, 50, '#B8862B') +
        disc(0, y - 5, 50, '#F2C64A') +
        disc(0, y - 5, 38, 'none', 'stroke="#B8862B" stroke-width="4"'),
    )
    .join('');
}
