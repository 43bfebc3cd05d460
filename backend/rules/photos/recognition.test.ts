import { existsSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';

import sharp, { type Sharp } from 'sharp';

import { photographedDishes } from '../../tables/photographed-dishes.ts';
import { recogniseDish } from './recognition.ts';

/** Ways in which a photo of a picture can differ from the picture. */
const SHOTS: Record<string, (picture: Sharp) => Sharp> = {
  'upright, as a phone takes it': (picture) => picture.resize(720, 1280, { fit: 'cover' }),
  'from close by': (picture) => picture.extract({ left: 330, top: 230, width: 540, height: 450 }),
  'with one corner cut off': (picture) => picture.extract({ left: 0, top: 0, width: 800, height: 620 }),
  'from afar, on a table': (picture) =>
    picture.resize(500).extend({ top: 350, bottom: 250, left: 260, right: 260, background: '#7a6a58' }),
  tilted: (picture) => picture.rotate(14, { background: '#444' }),
  'upside down': (picture) => picture.rotate(180),
  'from the side': (picture) =>
    picture.affine(
      [
        [1, 0.18],
        [0.06, 0.85],
      ],
      { background: '#999' },
    ),
  'in the dark': (picture) => picture.modulate({ brightness: 0.45 }),
  'in glaring light': (picture) => picture.linear(1.25, 40),
  'by candlelight, blurred': (picture) => picture.linear([1.15, 0.95, 0.7], [0, 0, 0]).blur(2),
};

const { signal } = new AbortController();

const fileOf = (picture: string) =>
  ['assets/images/pre-defined-meals/', 'assets/images/freemium-onboarding/pre-defined-meal-']
    .map((start) => `${start}${picture}.jpeg`)
    .find(existsSync);

test('if the worker stops, its photo fails at once, and the next photo is still recognised', async () => {
  const told = jest.spyOn(console, 'error').mockReturnValue();
  const photo = readFileSync(fileOf('stir-fry')!);
  const home = process.cwd();
  // The path of the worker is relative, so the worker can't start from another folder.
  process.chdir(tmpdir());
  await expect(recogniseDish(photo, signal)).rejects.toThrow('The worker stopped');
  process.chdir(home);
  expect(told).toHaveBeenCalled();
  expect((await recogniseDish(photo, signal))?.title).toMatch('Stir-fry');
});

test('example dishes are recognised however their pictures are photographed', async () => {
  const wrong: string[] = [];
  const examples = photographedDishes.filter(({ picture }) => picture);
  const shots = Object.entries(SHOTS);
  for (const [index, { picture = '', title }] of examples.entries()) {
    // Tries two of the ten ways for each dish, so that each way is tried three times.
    for (const [how, shoot] of [shots[index % 10]!, shots[(index + 5) % 10]!]) {
      const photo = await shoot(sharp(fileOf(picture)))
        .jpeg({ quality: 60 })
        .toBuffer();
      const recognised = (await recogniseDish(photo, signal))?.title;
      if (recognised !== title) wrong.push(`${title}, ${how}: ${recognised}`);
    }
  }
  expect(wrong).toEqual([]);
});

test('other pictures, very thin ones and broken files show no example dish', async () => {
  const food = 'stir-fry porridge yoghurt smoothie sandwich salad pizza'.split(' ');
  const clouds =
    '<svg width="900" height="700"><filter id="a"><feTurbulence baseFrequency=".004 .01" numOctaves="5"/></filter><rect width="900" height="700" fill="#8cf"/><rect width="900" height="700" filter="url(#a)"/></svg>';
  const pictures: (string | Buffer)[] = [
    ...food.map((name) => `assets/images/food/${name}.webp`),
    'assets/images/community/spiral-background.png',
    await sharp(Buffer.from(clouds)).jpeg().toBuffer(),
    ...(await Promise.all(
      [700, 1].map((height) =>
        sharp({ create: { width: 900, height, channels: 3, background: '#333' } })
          .jpeg()
          .toBuffer(),
      ),
    )),
  ];
  for (const picture of pictures) {
    expect(
      await recogniseDish(await sharp(picture).flatten({ background: 'white' }).jpeg().toBuffer(), signal),
    ).toBeUndefined();
  }
  expect(await recogniseDish(new Uint8Array([0xff, 0xd8, 0xff, 0]), signal)).toBeUndefined();
});
