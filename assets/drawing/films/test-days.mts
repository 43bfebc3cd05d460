/** Films about the days of the test. */
import { holding } from '../parts/hands.mts';
import { at, box, disc, emoji, shape, slant, stroke } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import {
  all,
  appears,
  becomes,
  EARLY,
  goes,
  isMarked,
  no,
  still,
  sways,
  yes,
  type Act,
  type Place,
} from '../parts/moves.mts';
import { moon, sun, testKit, text } from '../parts/props.mts';
import { plaster, returnBox, sensor, speechBubble, wipe } from '../parts/sensor-and-blood.mts';
import {
  barcode,
  bloodSpotCard,
  clipboard,
  collectionDevice,
  drop,
  glass,
  muffin,
  phone,
  plate,
  tube,
} from '../parts/test-programme.mts';
import { redWine, wineGlass } from '../parts/vessels.mts';
import { clockRuns, curve, onArm, pad, score, table, taps, type Shots } from './stage.mts';

const kit = testKit(0, -80, 1.5);

const pill = at(
  { turn: -30 },
  box(-44, -17, 88, 34, 17, '#FFFFFF') + shape('M0 -17H27A17 17 0 0 1 27 17H0z', '#F5647A'),
);
const doctor =
  shape('M-110 0C-110 -74 -70 -100 -40 -104H40C70 -100 110 -74 110 0z', '#FFFFFF') +
  shape('M-32 -104L0 -60L32 -104z', '#9CC4E8') +
  stroke('M-36 -102C-40 -50 -10 -30 -6 -44M36 -102C40 -70 34 -52 34 -40', '#2D3246', 6) +
  disc(34, -32, 10, '#96A0B5') +
  emoji('woman-medium-light', 170, { y: -160 });
export const asksDoctor = all(
  still(doctor, { x: -60 }),
  appears(at({ scale: 0.7 }, speechBubble()), { x: 90, y: -200 }),
);
const house =
  box(-70, -110, 140, 110, 6, '#FFF3D0') +
  shape('M-92 -104L0 -184L92 -104z', slant('#F28C5B', '#C4563A')) +
  box(-20, -62, 40, 62, 6, '#8A5A26');
const weight =
  box(-60, -8, 120, 16, 8, '#DDE0EA') +
  [-1, 1]
    .map(
      (side) =>
        box(side * 58 - 13, -40, 26, 80, 8, '#96A0B5') + box(side * 82 - 9, -27, 18, 54, 7, '#7B869E'),
    )
    .join('');
const shoe =
  shape(
    'M-52 0V-44C-40 -38 -26 -40 -20 -50C4 -34 20 -24 40 -22C54 -20 58 -10 56 0z',
    slant('#7CC6B4', '#2F8C7B'),
  ) +
  box(-54, -4, 112, 12, 6, '#FFFFFF') +
  stroke('M-8 -40L-16 -30M6 -33L-2 -23', '#FFFFFF', 5);
export const walks = (time: number) =>
  [0, 1]
    .map((foot) => {
      const step = Math.sin(time * 8 * Math.PI + foot * Math.PI);
      return at({ x: -30 + 60 * foot + step * 30, y: -20 - Math.max(0, step) * 26, scale: 1.2 }, shoe);
    })
    .join('');

const sitting =
  box(-96, -190, 20, 190, 8, '#A9682E') +
  box(-96, -92, 130, 18, 8, '#A9682E') +
  box(14, -80, 16, 80, 6, '#A9682E') +
  stroke('M-40 -112H40V-22', '#4F7F9E', 38) +
  stroke('M36 -10H62', '#FFFFFF', 22) +
  box(-72, -222, 62, 126, 30, '#FFD100') +
  stroke('M-40 -190L-20 -138H24', '#EDBB8F', 20) +
  disc(-38, -258, 32, '#EDBB8F') +
  shape('M-72 -250A33 33 0 0 1 -14 -280C-30 -270 -50 -272 -54 -244z', '#5B3A1E');

/** A calendar page. `chosen` is the selected day. */
export const days = (chosen?: number, color = '#FFD100') =>
  box(-130, -230, 260, 230, 20, '#FFFFFF') +
  box(-130, -230, 260, 50, 20, '#F28C5B') +
  box(-130, -200, 260, 20, 0, '#F28C5B') +
  Array.from({ length: 15 }, (_, day) => {
    const [x, y] = [-96 + (day % 5) * 48, -146 + Math.floor(day / 5) * 50];
    return day === chosen ? disc(x, y, 20, color) : disc(x, y, 11, '#E4E7EF');
  }).join('');

const nothingToEat = (place: Place, start: number) =>
  all(
    still(emoji('bread', 72), place),
    isMarked(no, { x: (place.x ?? 0) + 26, y: (place.y ?? 0) + 26, scale: 0.65 }, [start, start + 0.15]),
  );

const picksDay = all(
  becomes((done) => days(done > 0.5 ? 7 : undefined), {}, [0.35, 0.45]),
  taps(0, -96),
);
const eaten = (food: string, place: Place = {}): Act =>
  becomes((done) => at({ scale: 1 - 0.96 * done, opacity: done < 1 ? 1 : 0 }, food), place, [0.1, 0.6]);
const bell = shape('M-34 10C-24 0 -26 -46 0 -48C26 -46 24 0 34 10z', '#FFD100') + disc(0, 16, 8, '#E88A0C');
const rings = all(
  still(phone('')),
  sways(bell, { y: -170 }, { turn: 16 }, 5),
  isMarked(disc(0, 0, 13, '#E2455A'), { x: 28, y: -216 }),
);

const list = (ticked: number) =>
  phone(
    [0, 1, 2, 3]
      .map(
        (row) =>
          box(-58, -268 + row * 58, 116, 46, 10, '#F0EEF6') +
          disc(-36, -245 + row * 58, 12, row < ticked ? '#2E8048' : '#C9CDDA') +
          stroke(`M-12 ${-245 + row * 58}H42`, '#96A0B5', 7),
      )
      .join(''),
  );
export const stepByStep = becomes((done) => list(Math.floor(done * 4.01)), {}, [0.05, 0.85]);

export const meal = (name: string) => at({ y: 0 }, plate(150)) + emoji(name, 120, { y: -84 });
const logButton = phone(
  [0, 1].map((row) => box(-58, -262 + row * 70, 116, 58, 12, '#F0EEF6')).join('') +
    disc(0, -58, 26, '#FFD100') +
    stroke('M0 -70V-46M-12 -58H12', '#2D3246', 6),
);
const ways = phone(
  [
    disc(-6, -6, 13, 'none', 'stroke="#2D3246" stroke-width="6"') + stroke('M5 5L16 16', '#2D3246', 7),
    barcode(-22, -16, 44, 32),
    box(-24, -14, 48, 32, 8, '#2D3246') + disc(0, 2, 10, '#FFFFFF'),
  ]
    .map((icon, row) => box(-58, -268 + row * 76, 116, 64, 12, '#F0EEF6') + at({ y: -236 + row * 76 }, icon))
    .join(''),
);
const amounts = (count: number) =>
  phone(
    emoji('spaghetti', 84, { y: -230 }) +
      [-40, 40].map((x) => disc(x, -150, 18, '#E4E7EF')).join('') +
      text(-40, -143, '–', { size: 22, anchor: 'middle' }) +
      text(40, -143, '+', { size: 22, anchor: 'middle' }) +
      text(0, -141, String(count), { size: 26, anchor: 'middle' }) +
      box(-52, -92, 104, 36, 18, '#FFD100') +
      text(0, -68, 'Save', { size: 15, anchor: 'middle' }),
  );
export const camera = (seen: string) =>
  phone(
    seen +
      stroke('M-50 -250V-264H-36M50 -250V-264H36M-50 -150V-136H-36M50 -150V-136H36', '#2D3246', 6) +
      disc(0, -60, 24, '#FFD100') +
      disc(0, -60, 17, '#FFFFFF'),
  );

/** A blood vessel with red blood cells and drops of fat. `fat` is their share, from 0 to 1. */
export const bloodStream =
  (fat: number): Act =>
  (time) =>
    box(-180, -190, 360, 130, 0, '#C92F35') +
    Array.from({ length: 14 }, (_, place) => {
      const x = ((place * 97 + time * 300) % 400) - 200;
      const y = -170 + ((place * 37) % 92);
      return place % 2 && place / 14 < fat
        ? disc(x, y, 15, '#FFE97A')
        : at({ x, y }, `<ellipse rx="17" ry="12" fill="#E2455A"/><ellipse rx="9" ry="5" fill="#B3202C"/>`);
    }).join('');

const kitThings = (span: readonly [number, number]) =>
  all(
    goes(sensor(40), { y: -150, opacity: 0 }, { x: -104, y: -240 }, span),
    goes(at({ scale: 0.55 }, tube()), { y: -90, opacity: 0 }, { x: -34, y: -196 }, span),
    goes(at({ scale: 0.5 }, muffin('breakfast')), { y: -90, opacity: 0 }, { x: 40, y: -196 }, span),
    goes(at({ scale: 0.42 }, collectionDevice()), { y: -90, opacity: 0 }, { x: 116, y: -196 }, span),
  );

export const testDayFilms: Record<string, Shots> = {
  kiv_test_kit_welcome: [
    (time) => at({ scale: 0.85 }, lumo({ rightArm: Math.round(120 + 24 * Math.sin(time * 8 * Math.PI)) })),
    all(kitThings([0.15, 0.55]), still(testKit(0, -90, 1.7))),
    picksDay,
  ],
  onboarding_1: [
    all(
      still(emoji('bread', 100), { y: -262 }),
      curve('M-100 -40C-60 -40 -50 -140 -10 -140S50 -40 100 -40', '#EB7159'),
      curve2('M-100 -40C-60 -40 -50 -84 -10 -84S50 -40 100 -40', '#2E8048'),
    ),
    all(onArm(still(sensor())), appears(yes, { x: 100, y: -250 })),
    all(
      still(kit, { scale: 1.2 }),
      still(box(-70, -72, 140, 66, 8, '#FFFFFF') + barcode(-56, -60, 112, 42)),
      goes(
        phone(at({ y: -150 }, stroke('M-50 0H50', '#E2455A', 6))),
        { x: 190, y: 60 },
        { x: 70, y: 10, scale: 0.8 },
      ),
    ),
  ],
  setup_day: [
    still(clipboard(), { scale: 1 }),
    all(
      still(table()),
      clockRuns(10, 11, { x: -80, y: -8 }, 66),
      goes(at({ scale: 0.66 }, kit), { x: 190, y: 2 }, { x: 82, y: 2 }),
    ),
    stepByStep,
  ],
  start_of_test_day: [
    all(still(days(7)), goes(sun(0, 0, 34), { x: 100, y: -200, opacity: 0 }, { x: 100, y: -280 })),
    all(
      still(at({ x: -76, scale: 0.8 }, muffin('breakfast')) + at({ x: 76, scale: 0.8 }, muffin('lunch'))),
      isMarked(yes, { x: 0, y: -60 }, EARLY),
      appears(emoji('hamburger', 84), { x: -84, y: -240 }, [0.3, 0.45]),
      isMarked(no, { x: -44, y: -206 }, [0.45, 0.55]),
      appears(at({ scale: 1.1 }, pill), { x: 76, y: -240 }, [0.6, 0.75]),
      isMarked(yes, { x: 122, y: -206 }, [0.75, 0.85]),
    ),
    all(
      goes(emoji('honey-pot', 120), { x: -60, y: -20, opacity: 0 }, { x: -74, y: -110 }, EARLY),
      appears(emoji('cup-with-straw', 120), { x: 60, y: -110 }, [0.2, 0.45]),
      still(at({ scale: 0.4, x: 0, y: -196 }, collectionDevice())),
      isMarked(no, { x: 44, y: -232 }),
    ),
  ],
  after_breakfast: [
    all(still(plate(150)), eaten(at({ scale: 0.9 }, muffin('breakfast')), { y: -40 })),
    all(still(plate(150)), clockRuns(8, 12, { y: -110 }, 70)),
    all(
      walks,
      appears(weight, { x: 60, y: -236, scale: 0.8 }, [0.5, 0.65]),
      isMarked(no, { x: 126, y: -200 }, [0.65, 0.8]),
    ),
  ],
  after_lunch: [
    all(still(plate(150)), eaten(at({ scale: 0.9 }, muffin('lunch')), { y: -40 })),
    all(still(plate(150)), clockRuns(12, 14, { y: -110 }, 70)),
    rings,
  ],
  end_of_test_day: [
    all(still(tube(), { x: -30, scale: 1.1 }), isMarked(yes, { x: 60, y: -60 }, EARLY)),
    all(still(plate(160)), appears(emoji('spaghetti', 150), { y: -96 }, EARLY)),
    all(
      goes(sun(0, 0, 44), { y: -120, opacity: 0 }, { y: -250 }),
      ...['red-apple', 'egg', 'bread'].map((food, place) =>
        appears(emoji(food, 92), { x: -100 + place * 100, y: -70 }, [0.3 + place * 0.12, 0.5 + place * 0.12]),
      ),
    ),
  ],
  choose_your_start_date_1: [
    all(still(at({ scale: 0.85 }, days(7)), { y: 0 }), appears(at({ scale: 0.8 }, house), { x: 96, y: 8 })),
    all(
      still(moon(0, 0, 36), { x: -50, y: -236 }),
      nothingToEat({ x: 50, y: -236 }, 0.1),
      still(at({ scale: 0.55 }, muffin('breakfast')), { x: -112, y: -40 }),
      nothingToEat({ x: 0, y: -96 }, 0.45),
      still(at({ scale: 0.55 }, muffin('lunch')), { x: 112, y: -40 }),
    ),
    asksDoctor,
  ],
  choose_your_start_date_2: [
    all(
      still(at({ x: -256, y: -256 }, wineGlass(redWine)), { x: -80, y: -120, scale: 0.4 }),
      still(weight, { x: 80, y: -110, scale: 0.9 }),
      isMarked(no, { x: -40, y: -70 }, [0.3, 0.45]),
      isMarked(no, { x: 126, y: -70 }),
    ),
    curve('M-100 -40C-60 -40 -50 -140 -10 -140S50 -40 100 -40', '#2E8048', { y: -40 }),
    picksDay,
  ],
  choose_your_start_date_3: [
    all(still(days(6, '#F5647A')), clockRuns(1, 4, { x: 100, y: -200 }, 44)),
    all(
      still(days()),
      goes(disc(0, 0, 20, '#FFD100'), { x: -48, y: -96 }, { x: 48, y: -46 }, [0.35, 0.7]),
      goes(
        at({ scale: 0.5, turn: -24 }, holding('')),
        { x: -20, y: -90, opacity: 0 },
        { x: 70, y: -40, opacity: 0 },
      ),
    ),
    all(
      still(table()),
      still(at({ scale: 0.8 }, kit), { x: -66, y: 6 }),
      clockRuns(9, 15, { x: 92, y: -8 }, 56),
    ),
  ],
  first_time_science_upgrade: [
    all(
      still(emoji('red-apple', 150), { y: -210 }),
      becomes((done) => score(Math.round(68 + 9 * done)), { y: -70 }, [0.3, 0.8]),
    ),
    all(
      still(emoji('red-apple', 130), { x: -76, y: -130 }),
      still(at({ scale: 0.8 }, tube()), { x: 80, y: -30 }),
      isMarked(yes, { x: 4, y: -250 }),
    ),
    all(
      ...['bread', 'egg', 'tomato'].map((food, place) =>
        all(
          still(emoji(food, 84), { x: -84, y: -250 + place * 96 }),
          becomes(
            (done) => at({ scale: 0.8 }, score(Math.round([44, 70, 88][place]! + [-6, 4, 3][place]! * done))),
            { x: 70, y: -250 + place * 96 },
            [0.2 + place * 0.1, 0.6 + place * 0.1],
          ),
        ),
      ),
    ),
  ],
  how_to_log_a_meal_in_kiv_app: [
    all(still(logButton), taps(2, -56)),
    all(still(ways), (time) =>
      box(
        -60,
        -270 + 76 * Math.min(2, Math.floor(time * 3)),
        120,
        68,
        14,
        'none',
        'stroke="#E88A0C" stroke-width="6"',
      ),
    ),
    all(
      becomes((done) => amounts(done > 0.5 ? 2 : 1), {}, [0.35, 0.45]),
      taps(44, -148),
    ),
  ],
  logging_meal_stories: [
    all(
      still(meal('spaghetti'), { y: 0 }),
      goes(camera(emoji('spaghetti', 84, { y: -200 })), { x: 200, y: 20 }, { x: 40, y: -40, scale: 0.8 }),
    ),
    all(
      still(meal('spaghetti')),
      still(
        at(
          { scale: 0.8, x: 124, y: 0 },
          stroke('M0 0V-150M-18 -236V-186Q-18 -162 0 -162T18 -186V-236M0 -236V-166', '#DDE0EA', 10),
        ),
      ),
      isMarked(yes, { x: 0, y: -230 }, EARLY),
    ),
    all(still(amounts(1), { x: -50 }), clockRuns(13, 19, { x: 104, y: -60 }, 50)),
  ],
  blood_fat_and_blood_test: [
    all(still(emoji('cheese-wedge', 110), { y: -260 }), bloodStream(0.9)),
    all(bloodStream(0.5), clockRuns(12, 18, { y: -210 }, 50)),
    all(
      still(bloodSpotCard(), { scale: 1.05 }),
      goes(drop(36), { x: 94, y: -290 }, { x: 94, y: -110, opacity: 0 }),
    ),
  ],
  prepare_for_tasso_tips: [
    becomes((done) => at({ scale: 1.1 }, glass(1 - 0.8 * done)), {}, [0.1, 0.8]),
    all(
      onArm(still('')),
      goes(at({ scale: 1.3 }, sun(0, 0, 30)), { x: 100, y: -300, opacity: 0 }, { x: 100, y: -240 }, EARLY),
    ),
    all(still(sitting), clockRuns(10, 10.25, { x: 104, y: -216 }, 46)),
    asksDoctor,
  ],
  prepare_for_tasso_complete_test: [
    all(
      still(table()),
      appears(at({ scale: 0.55 }, collectionDevice({ blood: 0 })), { x: -110, y: -8 }, [0.05, 0.2]),
      appears(at({ scale: 0.7 }, wipe()), { x: -34, y: -8 }, [0.2, 0.35]),
      appears(at({ scale: 0.8 }, pad()), { x: 40, y: -36 }, [0.35, 0.5]),
      appears(at({ scale: 0.7 }, plaster()), { x: 116, y: -36 }, [0.5, 0.65]),
    ),
    all(still(table()), goes(returnBox(), { x: 230, y: -8 }, { y: -8 })),
    clockRuns(10, 10.25, { y: -50 }, 100),
  ],
};

function curve2(path: string, color: string): Act {
  return becomes(
    (done) => (done > 0 ? stroke(path, color, 8, `pathLength="1" stroke-dasharray="${done} 2"`) : ''),
    {},
    [0.3, 0.9],
  );
}
