/** Pictures on the cards of the Classic home tab. */
import { at, box, down, emoji, shape, stroke, type Picture } from '../parts/kit.mts';
import { sparkle } from '../parts/props.mts';
import { sensor } from '../parts/sensor-and-blood.mts';

/** A person from the chest upwards. (0, 0) is the centre of the lower edge. */
const person = (head: string, light: string, dark: string) =>
  shape('M-170 0C-170 -88 -120 -124 -56 -136h112C120 -124 170 -88 170 0z', down(light, dark)) +
  shape('M-56 -136C-40 -96 40 -96 56 -136z', '#FFFFFF') +
  emoji(head, 250, { y: -226 });

/** The experts who speak in the podcasts. */
export const experts = {
  okoro: person('man-beard-medium', '#4F7F9E', '#35617D'),
  lindqvist: person('woman-white-hair-medium', '#7FB069', '#5A8A46'),
  moreau: person('person-curly-hair-light', '#E0795A', '#BC5537'),
};

/** The expert is on the right, because the card shows its duration and button on the left. */
const portrait = (body: string): Picture => ({
  width: 624,
  height: 400,
  body: at({ x: 436, y: 400 }, body),
});

/** A sensor with the curve that it measures. */
const experiments: Picture = {
  width: 249,
  height: 420,
  body:
    box(12, 150, 225, 250, 36, '#FFFFFF') +
    stroke('M44 330C80 330 84 236 118 236S150 340 205 316', '#FF8C5A', 12) +
    stroke('M44 366H205', '#E4DED6', 6) +
    at({ x: 124, y: 104 }, sensor(86)) +
    sparkle(216, 40, 20),
};

/** The keys are the names of the files on the asset host. */
export const servedCompanionPictures: Record<string, Picture> = {
  '10000/1710330865-kiv-cgm-header.png': experiments,
  '10000/podcast-expert-okoro.webp': portrait(experts.okoro),
  '10000/podcast-expert-lindqvist.webp': portrait(experts.lindqvist),
  '10000/podcast-expert-1.webp': portrait(person('woman-medium-light', '#8C7BC4', '#6A59A5')),
  '10000/podcast-expert-2.webp': portrait(person('old-woman-medium-dark', '#E3B23C', '#BF8F1F')),
};

const LOUDNESS = [18, 34, 22, 58, 90, 64, 38, 76, 120, 82, 46, 98, 140, 104, 60, 36, 84, 52, 28, 44, 20];

export const companionPictures: Record<string, Picture> = {
  'companion/soundwave.png': {
    width: 630,
    height: 240,
    body: LOUDNESS.map((high, place) => box(30 * place + 8, 120 - high / 2, 12, high, 6, '#FFFFFF')).join(''),
  },
  // The upper right corner is empty, because the banner's arrow covers it.
  'companion/plenta.png': {
    width: 330,
    height: 426,
    body: at(
      { x: -20, y: 110 },
      box(120, 70, 160, 220, 26, '#3E6B4F') +
        box(108, 40, 184, 44, 14, '#2C4D39') +
        box(120, 130, 160, 100, 0, '#F6F3EC') +
        at(
          { x: 200, y: 180 },
          shape('M0 34C-44 10 -40 -34 0 -44C40 -34 44 10 0 34z', '#7FB069') +
            shape('M-3 -34h6V40h-6z', '#3E6B4F'),
        ) +
        sparkle(80, 20, 26) +
        sparkle(318, 130, 22),
    ),
  },
};
