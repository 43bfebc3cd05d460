/** Films about results, programmes and the app. */
import { disc, emoji, shape, stroke, at, box } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import {
  all,
  appears,
  becomes,
  EARLY,
  goes,
  isMarked,
  LATE,
  still,
  sways,
  yes,
  type Act,
  type Place,
} from '../parts/moves.mts';
import { drop, phone, plate } from '../parts/test-programme.mts';
import { asksDoctor, bloodStream, camera, days, meal, stepByStep, walks } from './test-days.mts';
import { clockRuns, curve, foods, score, type Shots } from './stage.mts';

const heart = shape('M0 30C-60 -10 -34 -56 0 -28C34 -56 60 -10 0 30z', '#F5647A');
const beats: Act = (time) =>
  at({ y: -150, scale: 2.4 + 0.25 * Math.max(0, Math.sin(time * 10 * Math.PI)) }, heart);
const lumoWaves: Act = (time) =>
  at({ scale: 0.85 }, lumo({ rightArm: Math.round(120 + 24 * Math.sin(time * 8 * Math.PI)) }));
const plus = stroke('M0 -16V16M-16 0H16', '#FFFFFF', 9);

/** Shows how much of a meal's fat is left in the blood after some hours. */
const fatClears = (left: number, hours: number) =>
  all(
    (time) => bloodStream(time < 0.3 ? 1 : 1 - ((1 - left) * (time - 0.3)) / 0.7)(time),
    clockRuns(12, 12 + hours, { y: -210 }, 50),
  );

/** A blood-sugar curve. `peak` is the distance from its start to its highest point. */
const wave = (height: number, peak: number, color: string) =>
  curve(
    `M-100 -40C${-100 + peak / 2} -40 ${-100 + peak * 0.6} ${-40 - height} ${-100 + peak} ${-40 - height}S${peak} -40 100 -40`,
    color,
    { y: -50 },
    box(-104, -100, 208, 70, 0, '#C9EBD3', 'opacity="0.6"'),
  );

const microbes = (count: number): Act =>
  all(
    ...Array.from({ length: count }, (_, place) =>
      sways(
        emoji('microbe', 66),
        { x: -96 + (place % 3) * 96, y: -240 + Math.floor(place / 3) * 84 },
        { y: 7, turn: place % 2 ? 8 : -8 },
        2,
      ),
    ),
  );

const oneAfterTheOther = (first: string, last: string): Act =>
  all(
    appears(emoji(first, 120), { x: -80, y: -110 }, EARLY),
    appears(stroke('M-22 0H22M6 -16L22 0L6 16', '#FFFFFF', 8), { y: -110 }, [0.35, 0.5]),
    appears(emoji(last, 120), { x: 84, y: -110 }, LATE),
  );
const together = (food: string, ...others: string[]): Act =>
  all(
    still(emoji(food, 110), { x: -90, y: -130 }),
    still(plus, { x: -10, y: -130 }),
    ...others.map((other, place) =>
      appears(emoji(other, 84), { x: 80, y: -130 + (place - (others.length - 1) / 2) * 90 }, [
        0.2 + place * 0.2,
        0.4 + place * 0.2,
      ]),
    ),
  );
const steps: Act = all(
  ...[0, 1, 2, 3].map((step) =>
    becomes(
      (done) => box(-130 + step * 68, -(40 + step * 52) * done, 54, (40 + step * 52) * done, 8, '#FFD100'),
      {},
      [step * 0.15, 0.25 + step * 0.15],
    ),
  ),
);
const showsScore = (food: string, value: number, place: Place): Act =>
  all(still(emoji(food, 110), place), appears(score(value), { ...place, y: (place.y ?? 0) + 100 }, EARLY));
const goodFats = foods(['olive', 'peanuts', 'fish']);
const helps: Act = all(lumoWaves, isMarked(yes, { x: 120, y: -260 }));

const results = phone(
  ['#E2455A', '#FFB52B', '#58B368']
    .map(
      (color, row) =>
        box(-58, -268 + row * 80, 116, 66, 12, '#F0EEF6') +
        disc(-32, -235 + row * 80, 16, color) +
        stroke(`M-4 ${-242 + row * 80}H44M-4 ${-226 + row * 80}H26`, '#96A0B5', 7),
    )
    .join(''),
);

export const resultFilms: Record<string, Shots> = {
  understanding_your_results_1: [
    goes(results, { y: 120, opacity: 0 }, {}, EARLY),
    all(
      appears(emoji('bread', 96), { x: -108, y: -120 }, EARLY),
      appears(at({ scale: 1.2 }, drop(40)), { y: -120 }, [0.3, 0.5]),
      appears(emoji('microbe', 96), { x: 108, y: -120 }, [0.5, 0.7]),
    ),
    beats,
  ],
  understanding_your_results_2: [
    all(showsScore('bread', 44, { x: -80, y: -200 }), showsScore('red-apple', 88, { x: 80, y: -200 })),
    all(
      together('bread', 'egg', 'avocado'),
      becomes((done) => score(Math.round(44 + 21 * done)), { x: -90, y: -30 }, [0.4, 0.8]),
    ),
    steps,
  ],
  microbiome_retest_intro: [
    becomes((done) => days(Math.min(14, Math.floor(done * 15))), {}, [0, 0.9]),
    all(microbes(3), foods(['broccoli', 'pea-pod', 'blueberries'], -90)),
    sways(emoji('microscope', 230), { y: -130 }, { turn: 5 }, 2),
  ],
  microbiome_retest_disappointed_by_results: [
    still(lumo({ mouth: 'small', gaze: [0, 4] }), { scale: 0.85 }),
    all(microbes(3), clockRuns(8, 14, { y: -10 }, 66)),
    all(still(meal('green-salad')), appears(heart, { y: -220, scale: 1.3 })),
  ],
  'excellent-results-blood-fat': [fatClears(0, 3), beats, goodFats],
  'good-results-blood-fat': [
    fatClears(0.1, 4),
    all(clockRuns(8, 19, { y: -170 }, 60), foods(['egg', 'cheese-wedge', 'fish'], -70)),
    foods(['peanuts', 'fish', 'olive']),
  ],
  'poor-results-blood-fat': [
    fatClears(0.4, 5),
    all(
      still(emoji('cheese-wedge', 96), { x: -100, y: -70 }),
      clockRuns(12, 18, { y: -130 }, 56),
      appears(emoji('bacon', 96), { x: 100, y: -70 }, LATE),
    ),
    all(still(plate(150)), foods(['avocado', 'fish', 'peanuts'], -84)),
  ],
  'bad-results-blood-fat': [
    fatClears(0.7, 6),
    (time) => (time < 0.4 ? still(meal('cheese-wedge')) : walks)(time),
    helps,
  ],
  'excellent-results-blood-sugar': [
    wave(34, 70, '#2E8048'),
    all(still(emoji('bread', 110), { y: -120 }), isMarked(yes, { x: 66, y: -70 }, EARLY)),
    foods(['sheaf-of-rice', 'pea-pod', 'red-apple']),
  ],
  'good-results-blood-sugar': [wave(58, 74, '#2E8048'), together('bread', 'broccoli', 'egg'), steps],
  'poor-results-blood-sugar': [wave(96, 56, '#E88A0C'), oneAfterTheOther('broccoli', 'doughnut'), walks],
  'bad-results-blood-sugar': [
    wave(118, 48, '#E2455A'),
    together('bread', 'avocado', 'broccoli', 'egg'),
    asksDoctor,
  ],
  'excellent-results-microbiome': [
    microbes(9),
    foods(['tomato', 'carrot', 'broccoli', 'blueberries']),
    all(still(plate(150)), appears(emoji('pineapple', 140), { y: -110 })),
  ],
  'good-results-microbiome': [
    microbes(7),
    all(
      still(days(), { y: 0 }),
      ...['eggplant', 'kiwi-fruit', 'pea-pod'].map((food, week) =>
        appears(emoji(food, 46), { x: 96, y: -146 + week * 50 }, [0.1 + week * 0.2, 0.3 + week * 0.2]),
      ),
    ),
    all(
      still(emoji('glass-of-milk', 130), { x: -70, y: -120 }),
      appears(emoji('leafy-green', 130), { x: 74, y: -120 }),
    ),
  ],
  'poor-results-microbiome': [microbes(4), foods(['pea-pod', 'sheaf-of-rice', 'red-apple']), steps],
  'bad-results-microbiome': [
    microbes(2),
    all(
      still(days()),
      becomes((done) => disc(-96 + 48 * Math.round(done * 4), -96, 20, '#FFD100'), {}, [0, 0.9]),
    ),
    foods(['pea-pod', 'peanuts', 'carrot']),
  ],

  programme_foundations: [
    all(still(results, { x: -80, scale: 0.8 }), appears(meal('green-salad'), { x: 84, y: -70, scale: 0.55 })),
    stepByStep,
    steps,
  ],
  programme_happy_gut: [
    all(microbes(3), foods(['leafy-green', 'pea-pod', 'red-apple'], -90)),
    all(
      still(emoji('glass-of-milk', 140), { x: -74, y: -120 }),
      appears(emoji('pea-pod', 140), { x: 74, y: -120 }),
    ),
    clockRuns(8, 14, { y: -50 }, 100),
  ],
  programme_your_results: [
    wave(96, 56, '#E88A0C'),
    goes(results, { y: 120, opacity: 0 }, {}, EARLY),
    wave(58, 74, '#2E8048'),
  ],
  membership: [
    still(results),
    all(
      still(meal('spaghetti')),
      goes(camera(emoji('spaghetti', 84, { y: -200 })), { x: 200, y: 20 }, { x: 40, y: -40, scale: 0.8 }),
      appears(score(72), { x: -90, y: -250 }, LATE),
    ),
    all(
      still(days()),
      ...['green-salad', 'sushi', 'curry-rice', 'pot-of-food', 'taco'].map((food, day) =>
        appears(emoji(food, 44), { x: -96 + day * 48, y: -96 }, [0.1 + day * 0.1, 0.3 + day * 0.1]),
      ),
    ),
    lumoWaves,
  ],
};
