/** Pictures of clubs, support groups and the community guidelines. */
import { at, ball, box, disc, shape, stroke, type Hue, type Picture } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import { card, confetti, ink, patch, sparkle } from '../parts/props.mts';

const heart = (size: number, color = '#F5647A') =>
  at(
    { scale: size / 100 },
    shape('M0 42C-62 0 -54 -50 -24 -50C-10 -50 -3 -42 0 -32C3 -42 10 -50 24 -50C54 -50 62 0 0 42z', color),
  );

/** A speech bubble with lines of text, its tail at the bottom left. */
const bubble = (width: number, height: number, color = '#FFFFFF', lines = 2) =>
  box(0, 0, width, height, 28, color) +
  shape(`M34 ${height - 10}L22 ${height + 30}L74 ${height - 8}z`, color) +
  Array.from({ length: lines }, (_, line) =>
    box(28, 30 + line * 30, width - 56 - (line % 2) * 50, 12, 6, ink, 'opacity="0.22"'),
  ).join('');

const person = (skin: string, clothes: string, hair: string) =>
  shape('M-74 96C-74 40 -44 18 0 18C44 18 74 40 74 96Q74 120 50 120H-50Q-74 120 -74 96z', clothes) +
  box(-16, -16, 32, 46, 16, skin) +
  disc(0, -44, 44, skin) +
  shape('M-46 -40C-52 -96 -20 -104 4 -100C40 -98 52 -72 46 -36C36 -60 8 -66 -46 -40z', hair) +
  disc(-15, -40, 5, ink) +
  disc(15, -40, 5, ink) +
  stroke('M-14 -24q14 13 28 0', ink, 5);

const people = {
  ada: person('#F2C9A5', '#7D7CD9', '#5A3A22'),
  ben: person('#8A5A3C', '#58996D', '#1F1A18'),
  cleo: person('#E7B48C', '#FF8F5E', '#D9A441'),
};

const rule = (hue: Hue, body: string): Picture => ({
  width: 360,
  height: 360,
  body: box(0, 0, 360, 360, 0, '#FFFFFF') + patch(180, 180, 350, 350, hue) + body,
});

const scene = (hue: Hue, body: string): Picture => ({
  width: 800,
  height: 560,
  body: patch(400, 290, 720, 500, hue) + body,
});

const stethoscope =
  stroke('M-50 -70V-20a40 40 0 0 0 80 0V-70M-10 20v30a44 44 0 0 0 88 0V20', ink, 11) +
  disc(78, 6, 20, '#AAACAD') +
  disc(78, 6, 9, '#FFFFFF');

const no = (radius: number) =>
  stroke(
    `M${-radius} 0a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0M${-radius * 0.7} ${-radius * 0.7}L${radius * 0.7} ${radius * 0.7}`,
    '#EB7159',
    16,
  );

const lock =
  stroke('M-34 -8V-40a34 34 0 0 1 68 0V-8', '#939596', 16) +
  box(-60, -10, 120, 96, 20, ball('#FFE97A', '#FFD100', '#FFB81C')) +
  disc(0, 30, 13, ink) +
  box(-5, 30, 10, 28, 5, ink);

const spiral = Array.from({ length: 600 }, (_, step) => {
  const angle = step / 24;
  const radius = 6 + step * 0.475;
  return `${step ? 'L' : 'M'}${(300 + Math.cos(angle) * radius).toFixed(1)} ${(290 + Math.sin(angle) * radius).toFixed(1)}`;
}).join('');

const group = (scale: number) =>
  at({ x: -130, y: 20, scale }, people.ben) +
  at({ x: 130, y: 20, scale }, people.cleo) +
  at({ x: 0, y: 40, scale: scale * 1.1 }, people.ada);

export const communityPictures: Record<string, Picture> = {
  'community/spiral-background.png': {
    width: 600,
    height: 600,
    body: stroke(spiral, '#F6F2EC', 26),
  },
  'community/pending-allocation.png': scene(
    'teal',
    at({ x: 400, y: 330 }, group(1.25)) +
      at({ x: 170, y: 90 }, bubble(170, 92)) +
      at({ x: 640, y: 140 }, sparkle(0, 0, 40)),
  ),
  'community/community-announcement.png': {
    width: 360,
    height: 464,
    body: at({ x: 180, y: 314, scale: 0.8 }, group(1)) + at({ x: 120, y: 150 }, heart(70)),
  },
  'community/guidelines/NoMedicalAdvice.jpg': rule(
    'purple',
    at({ x: 165, y: 170, scale: 1.2 }, stethoscope) + at({ x: 180, y: 185 }, no(128)),
  ),
  'community/guidelines/PracticeKindness.jpg': rule(
    'pink',
    at({ x: 180, y: 330, scale: 0.78 }, lumo({ eyes: 'happy', leftArm: 70, rightArm: 70 })) +
      at({ x: 70, y: 110 }, heart(56)) +
      at({ x: 295, y: 90 }, heart(74)),
  ),
  'community/guidelines/NoHateSpeech.jpg': rule(
    'orange',
    at(
      { x: 80, y: 110 },
      bubble(200, 110, '#4B4F60', 0) +
        stroke('M50 34l30 30M80 34l-30 30M118 34l30 30M148 34l-30 30', '#FFFFFF', 9),
    ) + at({ x: 180, y: 180 }, no(130)),
  ),
  'community/guidelines/CelebrateBodies.jpg': rule(
    'lime',
    confetti(360, 130, 12) +
      at({ x: 90, y: 240, scale: 0.95 }, people.ada) +
      at({ x: 270, y: 240, scale: 1.05 }, people.ben) +
      at({ x: 180, y: 255, scale: 0.85 }, people.cleo),
  ),
  'community/guidelines/RespectPrivacy.jpg': rule('cream', at({ x: 180, y: 170, scale: 1.5 }, lock)),
  'community/guidelines/StayOnTopic.jpg': rule(
    'teal',
    at({ x: 50, y: 80 }, bubble(180, 92)) + at({ x: 140, y: 200 }, bubble(180, 92, '#FFE97A')),
  ),
};

export const servedCommunityPictures: Record<string, Picture> = {
  'community/better-together.png': scene(
    'orange',
    at({ x: 270, y: 500, scale: 0.95 }, lumo({ eyes: 'happy', rightArm: 95 })) +
      at({ x: 560, y: 360, scale: 1.7 }, people.ada) +
      at({ x: 420, y: 110 }, heart(110)),
  ),
  'community/support-group.png': scene(
    'purple',
    at({ x: 400, y: 340 }, group(1.3)) +
      at({ x: 110, y: 70 }, bubble(180, 92)) +
      at({ x: 520, y: 60 }, bubble(180, 92, '#FFE97A')),
  ),
  'community/clubs.png': scene(
    'lime',
    [people.ada, people.ben, people.cleo]
      .map((one, place) =>
        card(
          130 + place * 190,
          130 + (place % 2) * 40,
          165,
          250,
          at({ x: 82, y: 130, scale: 0.75 }, one) + box(24, 218, 116, 12, 6, '#E4DED2'),
        ),
      )
      .join('') + at({ x: 620, y: 130 }, heart(70)),
  ),
  'community/consent.png': scene(
    'pink',
    at({ x: 300, y: 510, scale: 1 }, lumo({ eyes: 'happy', mouth: 'laugh' })) +
      at({ x: 560, y: 280, scale: 1.4 }, lock),
  ),
  'community/feedback.png': {
    width: 330,
    height: 330,
    body: at({ x: 40, y: 60 }, bubble(220, 130, '#FFE97A', 3)) + at({ x: 250, y: 230 }, heart(90)),
  },
  'community/broken-link.png': {
    width: 330,
    height: 330,
    body:
      stroke(
        'M150 110l34 -34a44 44 0 0 1 66 62l-34 34M180 220l-34 34a44 44 0 0 1 -66 -62l34 -34',
        '#939596',
        18,
      ) + stroke('M120 90l-14 -26M96 112l-30 -8M212 238l14 26M236 216l30 8', '#EB7159', 9),
  },
};
