/** Things for sensors and blood samples. Each stands on (0, 0). */
import { at, box, disc, ellipse, shape, slant, stroke } from './kit.mts';
import { ink, text } from './props.mts';
import { barcode, phone, tick } from './test-programme.mts';

/** A blood-sugar sensor as it looks on the arm. */
export const sensor = (size = 34) =>
  at(
    { scale: size / 34 },
    disc(2, 5, 35, '#5B3A1E', 'opacity="0.18"') +
      disc(0, 0, 34, slant('#FFFFFF', '#DDE0EA')) +
      disc(0, 0, 27, 'none', 'stroke="#C9CDDA" stroke-width="2"') +
      disc(0, 0, 5, '#96A0B5'),
  );

export const patch = (size = 46) =>
  disc(0, 0, size, '#EBC5A2', 'stroke="#C99468" stroke-width="3" stroke-dasharray="3 7"');

export const applicator = () =>
  ellipse(0, -8, 66, 14, '#96A0B5') +
  shape(
    'M-66 -10V-104C-66 -150 -48 -172 0 -172S66 -150 66 -104V-10Q0 16 -66 -10z',
    slant('#F4F5F9', '#B4BCCB'),
  ) +
  shape('M-66 -44Q0 -22 66 -44V-58Q0 -36 -66 -58z', '#FFD100') +
  stroke('M-10 -96H10', '#96A0B5', 8);

export const applicatorCap = () =>
  shape('M-64 -44H64V-12Q64 0 50 0H-50Q-64 0 -64 -12z', slant('#DDE0EA', '#96A0B5')) +
  ellipse(0, -44, 64, 13, '#F4F5F9') +
  ellipse(0, -44, 50, 9, '#B4BCCB');

/** The sensor's pack, with the lid on it or half off. */
export const sensorPack = ({ isOpen = false, isEmpty = false } = {}) =>
  shape('M-88 -72H88L72 -8Q70 0 60 0H-60Q-70 0 -72 -8z', slant('#FFFFFF', '#C9CDDA')) +
  ellipse(0, -72, 88, 19, '#E4E7EF') +
  (isOpen
    ? (isEmpty ? '' : at({ y: -72, scale: 0.82 }, disc(0, 0, 30, slant('#FFFFFF', '#DDE0EA')))) +
      shape('M70 -78C120 -100 128 -150 106 -186C66 -176 50 -120 70 -78z', slant('#C9CDDA', '#96A0B5'))
    : ellipse(0, -74, 80, 15, '#FFD100') + ellipse(0, -76, 16, 5, '#FFFFFF'));

/** The front of the sensor's pack. Draw it after the things that stand in the pack. */
export const sensorPackFront = () =>
  shape('M-88 -72Q0 -34 88 -72L72 -8Q70 0 60 0H-60Q-70 0 -72 -8z', slant('#FFFFFF', '#C9CDDA'));

export const sensorBox = () =>
  box(-104, -196, 208, 196, 14, slant('#FFFFFF', '#E4E7EF'), 'stroke="#D6D4D2" stroke-width="3"') +
  box(-104, -196, 208, 52, 14, '#FFD100') +
  box(-104, -160, 208, 16, 0, '#FFD100') +
  at({ y: -76 }, sensor(40)) +
  at({ x: 44, y: -28 }, barcode(0, 0, 44, 16));

export const wipe = () =>
  at(
    { turn: -8 },
    box(-58, -96, 116, 96, 8, slant('#DDEFF7', '#8CC7EC')) +
      stroke('M-58 -80H58M-58 -16H58', '#FFFFFF', 5, 'stroke-dasharray="4 8"') +
      at(
        { y: -48, scale: 0.55 },
        shape('M0 -40C20 -12 30 2 30 16A30 30 0 0 1 -30 16C-30 2 -20 -12 0 -40z', '#FFFFFF'),
      ),
  );

export const plaster = () =>
  at(
    { turn: -24 },
    box(-70, -25, 140, 50, 25, slant('#F6CF94', '#E0A86A')) +
      box(-26, -25, 52, 50, 4, '#F9DFC0') +
      [-12, 0, 12].flatMap((x) => [-9, 9].map((y) => disc(x, y, 2.5, '#C98F55'))).join(''),
  );

/** A plaster that keeps a sensor in place. */
export const cover = () =>
  disc(0, 0, 52, slant('#F9DFC0', '#E0A86A')) +
  disc(0, 0, 42, 'none', 'stroke="#FFFFFF" stroke-width="3" opacity="0.6"');

export const lancet = () =>
  box(-26, -130, 52, 104, 12, slant('#7CC6B4', '#2F8C7B')) +
  box(-16, -30, 32, 24, 5, '#DDE0EA') +
  stroke('M0 -6V0', '#96A0B5', 5) +
  box(-12, -152, 24, 26, 6, '#FFFFFF');

/** A transparent bag for a sample, sealed at the top. */
export const sampleBag = (content = '') =>
  at({ y: -26 }, content) +
  box(-110, -250, 220, 250, 16, '#BFE0F4', 'opacity="0.45" stroke="#6FAFD6" stroke-width="4"') +
  box(-110, -250, 220, 34, 12, '#EB7159') +
  stroke('M-84 -200L-92 -40', '#FFFFFF', 9, 'opacity="0.7"');

export const returnBox = (label = '') =>
  shape('M-130 -150L-98 -184H98L130 -150z', '#E0A86A') +
  box(-130, -150, 260, 150, 8, slant('#F3CF9B', '#D59A52')) +
  box(-16, -184, 32, 84, 0, '#FFD100', 'opacity="0.9"') +
  box(34, -84, 80, 58, 6, '#FFFFFF') +
  barcode(42, -76, 64, 26) +
  stroke('M44 -38H92', '#AAACAD', 5) +
  at({ x: -76, y: -54 }, label);

export const postBox = () =>
  box(-12, -70, 24, 70, 3, '#606B85') +
  shape('M-92 -70V-214C-92 -290 92 -290 92 -214V-70z', slant('#F26A5E', '#C4262E')) +
  box(-58, -214, 116, 20, 10, '#5D1116') +
  box(-44, -168, 88, 54, 6, '#FFFFFF') +
  stroke('M-26 -148H26M-26 -132H10', '#AAACAD', 6);

export const speechBubble = () =>
  shape(
    'M-96 -190H96Q122 -190 122 -164V-66Q122 -40 96 -40H4L-40 0V-40H-96Q-122 -40 -122 -66V-164Q-122 -190 -96 -190z',
    slant('#7D7CD9', '#5654CD'),
  ) + [-52, 0, 52].map((x) => disc(x, -115, 14, '#FFFFFF')).join('');

export const cross = (radius = 40) =>
  disc(0, 0, radius, '#E2455A') +
  at({ scale: radius / 40 }, stroke('M-13 -13L13 13M13 -13L-13 13', '#FFFFFF', 9));

/** Radio waves between a phone and a sensor. */
export const waves = () =>
  [26, 48, 70]
    .map((r) => stroke(`M${-r} ${-r}Q0 ${-r * 1.7} ${r} ${-r}`, '#5654CD', 8, 'opacity="0.8"'))
    .join('');

export type Unit = 'mmol/L' | 'mg/dL';
const reading = { 'mmol/L': { value: '5.4', high: '7.8' }, 'mg/dL': { value: '97', high: '140' } } as const;

const line = (content: string, y: number, size = 15) => text(0, y, content, { size, anchor: 'middle' });
const button = (content: string, y: number, color = '#FFD100') =>
  box(-52, y, 104, 32, 16, color) + text(0, y + 21, content, { size: 14, anchor: 'middle' });

/** The screens of the sensor's app, each on a phone. */
export const readerApp = {
  store: phone(at({ y: -214 }, sensor(38)) + line('Reader', -146, 20) + button('Install', -116)),
  opening: phone(at({ y: -186 }, sensor(44)) + line('Reader', -104, 20)),
  curve: phone(
    box(-60, -214, 120, 70, 0, '#C9EBD3') +
      stroke('M-58 -160C-40 -152 -34 -208 -14 -194S14 -150 30 -166S50 -180 58 -174', '#2E8048', 6) +
      disc(58, -174, 7, '#2E8048') +
      stroke('M-60 -112H60', '#D6D4D2', 4),
  ),
  signIn: phone(
    line('Sign in', -252, 20) +
      [-226, -182]
        .map((y) => box(-54, y, 108, 32, 8, '#F0EEF6') + stroke(`M-42 ${y + 16}H14`, '#96A0B5', 6))
        .join('') +
      button('Sign in', -112),
  ),
  signedIn: phone(at({ y: -190 }, tick(36)) + line('Signed in', -118, 17) + button('Next', -86)),
  permission: phone(
    box(-58, -244, 116, 138, 14, '#F0EEF6') +
      disc(0, -208, 18, '#5654CD') +
      stroke('M0 -217V-208L7 -202', '#FFFFFF', 4) +
      line('Allow alerts?', -164, 14) +
      button('Allow', -148),
  ),
  home: (unit: Unit, action: 'New sensor' | 'Scan' = 'New sensor') =>
    phone(
      stroke('M-54 -266H-34M-54 -258H-40M-54 -250H-34', ink, 4) +
        stroke('M40 -266L54 -252M54 -266L40 -252', ink, 4) +
        line(reading[unit].value, -194, 40) +
        line(unit, -172) +
        button(action, -108),
    ),
  value: (unit: Unit) =>
    phone(
      line(reading[unit].value, -236, 40) +
        line(unit, -214) +
        box(-60, -176, 120, 44, 0, '#C9EBD3') +
        stroke('M-58 -140C-40 -132 -34 -178 -16 -166S12 -132 26 -146S48 -156 58 -150', '#2E8048', 5) +
        disc(58, -150, 6, '#2E8048'),
    ),
  normal: (unit: Unit) =>
    phone(
      text(-60, -206, reading[unit].high, { size: 15 }) +
        text(60, -206, unit, { size: 13, anchor: 'end' }) +
        stroke('M-60 -196H60', '#EB7159', 4, 'stroke-dasharray="7 7"') +
        box(-60, -190, 120, 74, 0, '#C9EBD3') +
        stroke('M-58 -132C-36 -128 -30 -184 -8 -172S18 -126 34 -138S50 -146 58 -142', '#2E8048', 6),
    ),
  low: (unit: Unit) =>
    phone(
      disc(0, -224, 30, '#FFB52B') +
        stroke('M0 -238V-222M0 -211V-210', '#FFFFFF', 7) +
        line(unit === 'mmol/L' ? '3.6' : '65', -156, 34) +
        line(unit, -134) +
        stroke('M-56 -104C-30 -112 -10 -82 12 -84S44 -100 56 -106', '#EB7159', 5),
    ),
  scan: phone(
    at({ y: -168, scale: 0.9 }, sensor(40)) +
      at({ y: -196, scale: 0.8 }, waves()) +
      line('Ready to scan', -92),
  ),
  warmUp: phone(
    disc(0, -186, 46, 'none', 'stroke="#E4E7EF" stroke-width="12"') +
      stroke('M0 -232A46 46 0 0 1 40 -163', '#FFD100', 12) +
      line('60', -178, 24) +
      line('minutes to go', -104, 14),
  ),
  ready: phone(at({ y: -196 }, sensor(38)) + at({ x: 34, y: -164 }, tick(20)) + line('Sensor active', -112)),
};
