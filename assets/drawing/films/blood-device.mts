/** Films about the blood collection device: how to put it on, use it and send it back. */
import { holding, pointing } from '../parts/hands.mts';
import { at, box, disc, ellipse, shape, slant, stroke } from '../parts/kit.mts';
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
import { text } from '../parts/props.mts';
import { patch, plaster, returnBox, wipe } from '../parts/sensor-and-blood.mts';
import {
  barcode,
  clock,
  collectionDevice,
  openTube,
  phone,
  tube,
  tubeLid,
} from '../parts/test-programme.mts';
import { clockRuns, drops, hand, onArm, onMovingArm, pad, table, taps, type Shots } from './stage.mts';

const bigWipe = at({ y: 30, scale: 0.8 }, wipe());
const onSkin = (device: string) => at({ y: 92, scale: 0.6 }, device);
const worn = onSkin(collectionDevice({ blood: 0 }));
const finger = at({ scale: 0.5, turn: -50 }, pointing());

const fills = (from: number, to: number, place: Place = {}) =>
  becomes(
    (done) => collectionDevice({ blood: from + (to - from) * done, isPressed: true }),
    place,
    [0.05, 0.85],
  );
const line = stroke('M-34 -62H-20M20 -62H34', '#FFE366', 6);

const backOfDevice = box(-96, -232, 192, 150, 64, slant('#E8EAF1', '#C4C9D6')) + disc(0, -158, 20, '#96A0B5');
const backPaper =
  box(-92, -228, 184, 142, 60, slant('#FFFFFF', '#BFE0F4')) + stroke('M60 -214L92 -232', '#8CC7EC', 10);

const tap =
  shape(
    'M-26 -330H26V-300H86C112 -300 122 -282 122 -256H90C90 -268 86 -270 76 -270H-26z',
    slant('#DDE0EA', '#96A0B5'),
  ) + box(-40, -352, 80, 24, 10, '#96A0B5');
const towel =
  box(-60, -120, 120, 120, 10, slant('#FFFFFF', '#9CC4E8')) + stroke('M-60 -92H60M-60 -28H60', '#5D8EDB', 8);

const pouch =
  box(-104, -214, 208, 214, 8, slant('#DDEFF7', '#8CC7EC')) +
  stroke('M-104 -210H104', '#FFFFFF', 4, 'stroke-dasharray="8 8"');
const pouchTop = box(-104, -252, 208, 40, 8, '#8CC7EC') + shape('M92 -224L106 -212L92 -212z', '#2D3246');

const sharpsBin = (isFront: boolean) =>
  isFront
    ? shape('M-92 -150H92L78 -10Q77 0 66 0H-66Q-77 0 -78 -10z', slant('#FFE366', '#F2B41C')) +
      at(
        { y: -74 },
        disc(0, 0, 36, '#2D3246') +
          stroke('M-16 16L14 -14M14 -14L20 -20', '#FFD100', 7) +
          disc(-18, 18, 5, '#FFD100'),
      )
    : ellipse(0, -150, 92, 18, '#C4262E') + ellipse(0, -150, 66, 11, '#5D1116');

const bagFront =
  box(-90, -250, 180, 250, 16, '#BFE0F4', 'opacity="0.45" stroke="#6FAFD6" stroke-width="4"') +
  stroke('M-70 -200L-76 -40', '#FFFFFF', 8, 'opacity="0.7"');
const seal = (done: number) => box(-90, -250, 180 * done, 30, 10, '#EB7159');
const padInBag = at({ y: -84, scale: 1.7 }, pad());
const tubeInBag = at({ y: -14, scale: 0.8 }, tube());
const filledBag = padInBag + tubeInBag + bagFront + seal(1);

const openBox = (front: boolean) =>
  front
    ? box(-130, -150, 260, 150, 8, slant('#F3CF9B', '#D59A52')) +
      box(34, -84, 80, 58, 6, '#FFFFFF') +
      barcode(42, -76, 64, 26)
    : shape('M-130 -150L-110 -178H110L130 -150z', '#8A5A26') +
      shape('M-110 -178L-124 -250H124L110 -178z', '#E0A86A');

/** A person who lies on their back. */
const lying =
  box(-160, -50, 320, 40, 14, slant('#7D7CD9', '#5654CD')) +
  box(-160, -80, 74, 34, 16, '#FFFFFF') +
  disc(-112, -96, 32, '#EDBB8F') +
  shape('M-144 -96A32 32 0 0 1 -104 -127C-120 -112 -130 -104 -144 -96z', '#5B3A1E') +
  box(-84, -100, 110, 52, 24, '#FFD100') +
  stroke('M20 -76H110', '#4F7F9E', 36) +
  stroke('M128 -88V-66', '#FFFFFF', 22) +
  stroke('M-60 -70H10', '#EDBB8F', 18) +
  stroke('M-116 -94Q-110 -90 -104 -94', '#5B3A1E', 4);
const heart = shape('M0 30C-60 -10 -34 -56 0 -28C34 -56 60 -10 0 30z', '#F5647A');

const note = (time: string) =>
  phone(
    text(0, -200, time, { size: 40, anchor: 'middle' }) +
      box(-52, -150, 104, 34, 17, '#FFD100') +
      text(0, -127, 'Save', { size: 15, anchor: 'middle' }),
  );

/** Moves the arm up a little, so that the hand stays visible. */
const letsArmHang = becomes(
  (done) =>
    at(
      { y: -110 * done },
      onMovingArm(() => ({ bend: 96 - 88 * done, stretched: 0.6 * done }), still(worn))(0),
    ),
  {},
  [0.1, 0.6],
);
const pumping = (time: number) => ({ stretched: 0.5 - 0.5 * Math.cos(time * 8 * Math.PI) });
const rubbed: Act = (time) => disc(0, 0, 60, `rgb(226 69 90 / ${Math.round(time * 40)}%)`);

export const bloodDeviceFilms: Record<string, Shots> = {
  tasso_assemble_1_of_9: [
    all(
      still(tap, { x: -50, scale: 0.86 }),
      sways(stroke('M46 -250V-40', '#8CC7EC', 14, 'stroke-dasharray="34 12"'), {}, { y: 10 }, 6),
      sways(at({ x: 50, y: -110 }, holding('')), {}, { x: 8 }, 6),
      sways(at({ x: 46, y: -74, scale: 0.9 }, drops('#FFFFFF')), {}, { y: 10 }, 5),
    ),
    sways(at({ x: 20, y: -170 }, holding(at({ y: 60 }, towel))), {}, { x: 14, y: 6 }, 4),
  ],
  tasso_assemble_2_of_9: [
    onArm(appears(patch(), {}, EARLY), goes(finger, { x: 200, y: 60 }, { x: 40, y: 14 })),
    onArm(
      goes(patch(), {}, { y: 28 }),
      still(
        stroke(
          'M-42 -64l-6 14M-28 -66l-4 14M-14 -64l-4 14M10 -62L44 -40M18 -60L14 -48M30 -54L26 -42',
          '#7A4522',
          4,
        ),
      ),
      isMarked(no, { x: 110, y: -60 }),
    ),
  ],
  tasso_assemble_3_of_9: [
    all(
      onArm(rubbed, sways(at({ x: 10 }, holding('')), {}, { y: 24, x: 8 }, 5)),
      clockRuns(10, 10.035, { x: 104, y: -250 }, 46),
    ),
    onArm(still(disc(0, 0, 60, 'rgb(226 69 90 / 40%)')), isMarked(yes, { x: 120, y: -60 }, EARLY)),
  ],
  tasso_assemble_4_of_9: [
    onArm(still(patch()), sways(hand(bigWipe), { x: 10 }, { x: 26, y: 10 }, 4)),
    all(onArm(still(patch()), leaves(drops('#BFE0F4'))), clockRuns(10, 10.1, { x: 100, y: -230 }, 50)),
  ],
  tasso_assemble_5_of_9: [
    all(
      goes(collectionDevice({ hasTube: false }), { y: 50, scale: 0.8 }, { y: -100, scale: 0.8 }, LATE),
      still(pouch),
      goes(pouchTop, {}, { x: -70, y: -60, turn: -30, opacity: 0 }, [0.2, 0.45]),
    ),
    all(
      still(at({ x: 76, y: -158 }, holding('')) + collectionDevice({ hasTube: false })),
      isMarked(yes, { x: 128, y: -230 }, EARLY),
      goes(at({ scale: 0.5, turn: 24 }, pointing()), { x: -140, y: 60 }, { x: -34, y: -110 }, LATE),
      isMarked(no, { x: -110, y: -60 }, [0.75, 0.95]),
    ),
  ],
  tasso_assemble_6_of_9: [
    all(
      goes(
        at({ y: 40 }, box(-20, -92, 40, 92, 16, '#FFFFFF', 'stroke="#D6D4D2" stroke-width="3"')),
        { y: 70 },
        { y: -78 },
      ),
      still(collectionDevice({ hasTube: false }), { y: -38 }),
    ),
    all(still(collectionDevice({ blood: 0 }), { y: -38 }), snap({ y: -36, turn: 180, scale: 0.8 }, 0.3)),
  ],
  tasso_assemble_7_of_9: [
    all(
      goes(collectionDevice({ blood: 0 }), { x: -156, y: -150, turn: 90 }, { y: -30 }),
      appears(stroke('M0 -40V0M-16 -16L0 0L16 -16', '#FFE366', 9), { x: 90, y: -40 }, LATE),
    ),
    all(still(collectionDevice({ blood: 0 }), { y: -30 }), isMarked(yes, { x: 100, y: -60 }, EARLY)),
  ],
  tasso_assemble_8_of_9: [
    all(
      still(backOfDevice, { y: -10 }),
      goes(backPaper, { y: -10 }, { x: 150, y: -150, turn: 50, opacity: 0 }, [0.2, 0.75]),
    ),
    all(
      still(backOfDevice, { y: -10 }),
      goes(at({ scale: 0.5, turn: -24 }, pointing()), { x: 140, y: 60 }, { x: 40, y: -120 }),
      isMarked(no, { x: 110, y: -230 }),
    ),
  ],
  tasso_assemble_9_of_9: [
    all(
      still(table()),
      clockRuns(10, 10.01, { x: -96, y: -8 }, 58),
      appears(at({ scale: 1.1 }, pad()), { x: 20, y: -46 }, EARLY),
      appears(at({ scale: 0.8 }, plaster()), { x: 116, y: -44 }),
    ),
    all(
      still(
        table() + at({ x: -96, y: -8 }, clock(10, 0, 58)) + at({ x: 116, y: -44, scale: 0.8 }, plaster()),
      ),
      goes(hand(at({ x: -20, scale: 1.1 }, pad())), { x: 40, y: -46 }, { x: 30, y: -170 }),
    ),
  ],
  tasso_collect_1_of_12: [
    onArm(still(patch()), goes(worn + at({ x: 76, scale: 0.7 }, holding('')), { x: 190 }, { x: 0 })),
    onArm(still(worn), circles(finger, 50, { y: -2 })),
  ],
  tasso_collect_2_of_12: [
    letsArmHang,
    (time) =>
      time < 0.4
        ? onArm(goes(worn, {}, { x: 130, y: 70, turn: 50, opacity: 0 }, [0.1, 0.8]))(time / 0.4)
        : lying,
    all(still(lying), appears(heart, { y: -190, scale: 1.3 }, EARLY)),
  ],
  tasso_collect_3_of_12: [
    onArm(
      becomes((done) => onSkin(collectionDevice({ blood: 0, isPressed: done > 0.9 })), {}, [0.3, 0.55]),
      goes(finger, { x: 190, y: 110 }, { x: 6, y: 0 }, [0.1, 0.55]),
    ),
    all(
      onArm(
        still(onSkin(collectionDevice({ blood: 0, isPressed: true }))),
        snap({ x: 120, y: -10, scale: 0.8 }, 0.1),
      ),
      clockRuns(10, 10.01, { x: 104, y: -250 }, 46),
    ),
  ],
  tasso_collect_4_of_12: [
    onArm(
      still(onSkin(collectionDevice({ blood: 0, isPressed: true }))),
      goes(finger, { x: 6 }, { x: 190, y: 110 }),
    ),
    fills(0, 0.35, { y: -30, scale: 1.2 }),
  ],
  tasso_collect_5_of_12: [
    all(
      onArm(still(onSkin(collectionDevice({ blood: 0.3, isPressed: true })))),
      clockRuns(10, 10.083, { x: 100, y: -230 }, 54),
    ),
    onArm(
      still(onSkin(collectionDevice({ blood: 0.45, isPressed: true }))),
      isMarked(yes, { x: 120, y: -60 }, EARLY),
    ),
  ],
  tasso_collect_6_of_12: [
    fills(0.35, 0.75, { y: -30, scale: 1.2 }),
    all(
      fills(0.75, 0.77, { y: -30, scale: 1.2 }),
      appears(line, { y: -30, scale: 1.2 }, EARLY),
      isMarked(yes, { x: 100, y: -70 }),
    ),
  ],
  tasso_collect_7_of_12: [
    fills(0.2, 0.24, { y: -30, scale: 1.2 }),
    onMovingArm(pumping, still(onSkin(collectionDevice({ blood: 0.3, isPressed: true })))),
  ],
  tasso_collect_8_of_12: [
    all(
      onArm(still(onSkin(collectionDevice({ blood: 0.77, isPressed: true })))),
      clockRuns(10, 10.083, { x: 100, y: -230 }, 54),
    ),
    onArm(
      goes(
        at({ y: -92 }, onSkin(collectionDevice({ blood: 0.77, isPressed: true }))) +
          at({ x: 60, y: -120, scale: 0.7 }, holding('')),
        { y: 92 },
        { x: 90, y: 150, turn: 40 },
        [0.1, 0.8],
      ),
    ),
  ],
  tasso_collect_9_of_12: [
    onArm(
      still(disc(0, 0, 7, '#C92F35')),
      goes(hand(at({ x: -20, scale: 1.2 }, pad())), { x: 190 }, { x: 14 }),
    ),
    onArm(goes(plaster(), { x: 150, y: -70, opacity: 0 }, { turn: 24 })),
  ],
  tasso_collect_10_of_12: [
    all(
      goes(openTube(), { y: -10, scale: 0.62 }, { x: 0, y: 20, scale: 1 }, [0.1, 0.5]),
      goes(collectionDevice({ hasTube: false }), { y: -100 }, { y: -180, opacity: 0 }, [0.1, 0.5]),
      goes(tubeLid(), { x: 0, y: -80, opacity: 0 }, { y: 20 }, LATE),
    ),
    all(still(tube(), { y: 20 }), snap({ y: -170 }, 0.15)),
  ],
  tasso_collect_11_of_12: [
    all(
      goes(at({ y: 110, scale: 0.95 }, tube()), { y: -130 }, { y: -130, turn: 360 }, [0, 1]),
      still(text(112, -230, '10×', { size: 46, anchor: 'middle', fill: '#FFFFFF' })),
    ),
    all(sways(at({ y: -20 }, tube()), {}, { y: 26 }, 9, [0, 0.5]), isMarked(no, { x: 90, y: -130 })),
  ],
  tasso_collect_12_of_12: [
    all(
      still(tube(), { x: -70, scale: 1.25 }),
      goes(
        box(-56, -38, 112, 76, 8, '#FFFFFF') +
          text(0, -6, '24 May', { size: 24, anchor: 'middle' }) +
          text(0, 24, '13:05', { size: 24, anchor: 'middle' }),
        { x: 92, y: -150 },
        { x: -70, y: -74, scale: 0.56 },
        [0.45, 0.8],
      ),
    ),
    all(
      still(tube(), { x: -30, scale: 1.25 }),
      goes(
        stroke('M90 0H0M20 -18L0 0L20 18', '#FFE366', 9),
        { x: 110, y: -178, opacity: 0 },
        { x: 26, y: -178 },
      ),
      isMarked(yes, { x: 110, y: -250 }),
    ),
  ],
  tasso_package_1_of_3: [
    all(still(padInBag), goes(tubeInBag, { y: -150 }, {}), still(bagFront)),
    all(
      still(padInBag + tubeInBag + bagFront),
      becomes(seal, {}, [0.1, 0.7]),
      goes(at({ scale: 0.5, turn: -24 }, pointing()), { x: -80, y: -236 }, { x: 90, y: -236 }, [0.1, 0.7]),
    ),
  ],
  tasso_package_2_of_3: [
    all(
      still(openBox(false)),
      goes(at({ scale: 0.72 }, filledBag), { y: -170 }, { y: -14 }),
      still(openBox(true)),
    ),
    becomes((done) => (done < 0.5 ? openBox(false) + openBox(true) : returnBox()), {}, [0.1, 0.5]),
  ],
  tasso_package_3_of_3: [
    all(
      still(sharpsBin(false)),
      goes(
        at({ scale: 0.55 }, collectionDevice({ hasTube: false, isPressed: true })),
        { y: -170 },
        { y: 30 },
        [0.15, 0.75],
      ),
      still(sharpsBin(true)),
    ),
    all(still(note('13:05')), taps(10, -134)),
  ],
};
