/** Drawings of how the body responds to a food: one for each kind of response and rating. */
import { at, disc, DSColors, ellipse, shape, slant, stroke, within, type Picture } from '../parts/kit.mts';

const moods = {
  'no-data': { color: '#D6D4D2', level: 0 },
  'no-impact': { color: '#C3C5D6', level: 0 },
  excellent: { color: DSColors.scoresExcellent, level: 1 },
  good: { color: DSColors.scoresGood, level: 2 },
  poor: { color: DSColors.scoresPoor, level: 3 },
  bad: { color: DSColors.scoresBad, level: 4 },
} as const;
type Mood = keyof typeof moods;

const ground = (mood: Mood) =>
  disc(48, 48, 46, mood === 'no-data' ? '#F7F7F7' : '#FFFFFF') +
  disc(48, 48, 46, moods[mood].color, 'opacity="0.2"');

/** The blood-sugar curve after a meal. */
const curves: Record<Mood, string> = {
  'no-data': 'M20 56h56',
  'no-impact': 'M20 56h56',
  excellent: 'M20 60C32 60 36 48 48 48S64 58 76 58',
  good: 'M20 62C32 62 36 40 48 40S62 58 76 58',
  poor: 'M20 64C32 64 36 30 46 30S60 66 76 60',
  bad: 'M20 66C32 66 36 20 45 20S56 74 64 74S70 62 76 62',
};
const bloodSugar = (mood: Mood) =>
  ground(mood) +
  stroke('M20 74h56', '#FFFFFF', 4) +
  stroke(curves[mood], moods[mood].color, 7, mood === 'no-data' ? 'stroke-dasharray="1 11"' : '');

/** The outline of a drop, which `bloodFat` fills. */
const drop = 'M48 14C62 30 72 42 72 56a24 24 0 0 1 -48 0C24 42 34 30 48 14z';
const bloodFat = (mood: Mood) => {
  const { color, level } = moods[mood];
  const surface = 82 - level * 14;
  return (
    ground(mood) +
    shape(drop, '#FFFFFF') +
    (level
      ? within(`<path d="${drop}"/>`, 'drop', shape(`M20 ${surface}q14 -7 28 0t28 0V90H20z`, color))
      : '') +
    stroke(drop, color, 5, mood === 'no-data' ? 'stroke-dasharray="1 10"' : '') +
    (mood === 'no-impact' ? stroke('M38 58h20', color, 5) : '')
  );
};

/** A gut bacterium, whose face shows the rating. */
const gutHealth = (mood: Mood) => {
  const { color, level } = moods[mood];
  const body = level ? slant('#FFE97A', '#FFB81C') : slant('#F7F7F7', color);
  const mouth = ['M41 60h14', 'M38 56q10 13 20 0', 'M40 57q8 7 16 0', 'M41 60h14', 'M40 62q8 -8 16 0'][
    level
  ]!;
  return (
    ground(mood) +
    [0, 60, 120, 180, 240, 300]
      .map((turn) => at({ x: 48, y: 50, turn }, stroke('M0 -24V-33', level ? '#F5A30A' : color, 6)))
      .join('') +
    ellipse(48, 50, 27, 25, body) +
    disc(39, 46, 3.6, '#2D3246') +
    disc(57, 46, 3.6, '#2D3246') +
    (level === 1 ? shape('M37 54h22q-1 13 -11 13t-11 -13z', '#8A2B1E') : stroke(mouth, '#2D3246', 3.6))
  );
};

export const foodResponses: Record<string, Picture> = Object.fromEntries(
  (Object.keys(moods) as Mood[]).flatMap((mood) =>
    Object.entries({ 'blood-sugar': bloodSugar, 'blood-fat': bloodFat, 'gut-health': gutHealth }).map(
      ([response, draw]) => [`${response}-${mood}.svg`, { width: 96, height: 96, body: draw(mood) }],
    ),
  ),
);
