/**
 * Films what the backend streams: node assets/drawing/build-films.mts [part of a file's name]
 * It takes as long as the films last.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

import { recipeFilms } from '../../backend/data/recipe-films.ts';
import { findBrowser } from '../../scripts/find-browser.mjs';
import { at, decorative, svg } from './parts/kit.mts';
import { lumo } from './parts/lumo.mts';
import { experts } from './pictures/companion.mts';

const WIDTH = 360;
const HEIGHT = 640;

/** Draws one frame. It runs in a page of its own, so it knows no more than what it is given. */
type Draw = (brush: CanvasRenderingContext2D, frame: Frame) => void;

interface Frame {
  /** From 0 to 1 over the whole film. */
  time: number;
  images: HTMLImageElement[];
  words: string[];
  width: number;
  height: number;
}

interface Film {
  seconds: number;
  bitsPerSecond: number;
  /** Pixels for each point. */
  density: number;
  images: string[];
  /** Colours or texts. */
  words: string[];
  draw: Draw;
}

const { cream, lime, purple, pink, teal, orange } = decorative;

const readImage = (file: string, type: string) =>
  `data:image/${type};base64,${readFileSync(join(import.meta.dirname, '../images', file), 'base64')}`;
const fromSvg = (markup: string) => `data:image/svg+xml,${encodeURIComponent(markup)}`;

/** Stands for every story video. */
const story: Film = {
  seconds: 12,
  bitsPerSecond: 1_200_000,
  density: 2,
  images: [fromSvg(svg({ width: 480, height: 480, body: at({ x: 240, y: 440 }, lumo()) }))],
  words: [cream[300], lime[300], purple[300], pink[200]],
  draw(brush, { time, images, words: [background = '', ...colors], width, height }) {
    const turn = 2 * Math.PI * time; // the end meets the beginning
    brush.fillStyle = background;
    brush.fillRect(0, 0, width, height);
    colors.forEach((color, place) => {
      brush.fillStyle = color;
      brush.beginPath();
      const angle = turn + place * 2.1;
      brush.arc(width / 2 + 130 * Math.cos(angle), height / 2 + 210 * Math.sin(angle), 60 + 14 * place, 0, 7);
      brush.fill();
    });
    brush.drawImage(images[0]!, width / 2 - 120, height / 2 - 130 + 10 * Math.sin(3 * turn), 240, 240);
  },
};

/** Shows what goes into a dish, one thing after the other, and then the dish. */
const recipe = ({ foods, dish }: (typeof recipeFilms)[string]): Film => ({
  seconds: 1.4 * (foods.length + 1),
  bitsPerSecond: 1_000_000,
  density: 1.5,
  images: [
    ...foods.map((food) => readImage(`food/${food}.webp`, 'webp')),
    readImage(`pre-defined-meals/${dish}.jpeg`, 'jpeg'),
  ],
  words: foods.map((food) => food.replace('-', ' ').replace(/^./, (letter) => letter.toUpperCase())),
  draw(brush, { time, images, words, width, height }) {
    const shot = Math.min(Math.floor(time * images.length), images.length - 1);
    const part = time * images.length - shot;
    const word = words[shot];
    const image = images[shot]!;
    const { naturalWidth, naturalHeight } = image;
    if (!word) {
      const scale = (height / naturalHeight) * (1 + 0.08 * part);
      const [wide, high] = [naturalWidth * scale, naturalHeight * scale];
      brush.drawImage(image, (width - wide) / 2, (height - high) / 2, wide, high);
      return;
    }
    // The picture's own background goes on above and below it.
    const top = (height - width) / 2 - 50 * (1 - part) ** 4;
    brush.drawImage(image, 0, 0, 1, 1, 0, 0, width, height / 2);
    brush.drawImage(image, 0, naturalHeight - 1, 1, 1, 0, height / 2, width, height / 2);
    brush.drawImage(image, 0, top, width, width);
    brush.font = '600 26px LotaGrotesqueAlt1-SemiBold';
    brush.textAlign = 'center';
    brush.fillStyle = '#1F1F1F';
    brush.fillText(word, width / 2, (height + width) / 2 + 6);
  },
});

/** An expert who speaks. */
const talk = (expert: string, colors: string[]): Film => ({
  seconds: 8,
  bitsPerSecond: 400_000,
  density: 1.5,
  images: [fromSvg(svg({ width: 400, height: 400, body: at({ x: 200, y: 400 }, expert) }))],
  words: colors,
  draw(brush, { time, images, words: [background = '', light = ''], width, height }) {
    brush.fillStyle = background;
    brush.fillRect(0, 0, width, height);
    const turn = 2 * Math.PI * time;
    brush.fillStyle = light;
    brush.beginPath();
    brush.arc(width / 2, height / 2, 150 + 8 * Math.sin(6 * turn), 0, 7);
    brush.fill();
    brush.drawImage(images[0]!, width / 2 - 130, height / 2 - 130 + 3 * Math.sin(8 * turn), 260, 260);
    for (let bar = -7; bar <= 7; bar += 1) {
      const loudness = Math.abs(Math.sin(9 * turn + bar * 0.9) * Math.cos(5 * turn + bar * 0.4));
      const high = 8 + 56 * loudness * (1 - Math.abs(bar) / 9);
      brush.fillRect(width / 2 + bar * 14 - 4, height * 0.78 - high / 2, 8, high);
    }
  },
});

const films: Record<string, Film> = {
  'story.mp4': story,
  'podcast-fibre-gap.mp4': talk(experts.okoro, [lime[400], lime[200]]),
  'podcast-steady-mornings.mp4': talk(experts.lindqvist, [teal[400], teal[200]]),
  'podcast-moving-after-meals.mp4': talk(experts.moreau, [orange[400], orange[200]]),
  ...Object.fromEntries(Object.entries(recipeFilms).map(([id, film]) => [`recipe-${id}.mp4`, recipe(film)])),
};

/** Runs in the page: records what is drawn on a canvas. */
async function record({
  draw,
  seconds,
  bitsPerSecond,
  density,
  images: sources,
  words,
  width,
  height,
}: Film & { width: number; height: number }): Promise<string> {
  const images = sources.map((src) => Object.assign(new Image(), { src }));
  await Promise.all(images.map((image) => image.decode()));
  const canvas = Object.assign(document.createElement('canvas'), {
    width: width * density,
    height: height * density,
  });
  const brush = canvas.getContext('2d')!;
  brush.scale(density, density);

  const recorder = new MediaRecorder(canvas.captureStream(24), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: bitsPerSecond,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise((resolve) => (recorder.onstop = resolve));
  const start = performance.now();
  recorder.start();
  for (let time = 0; time < 1; time = (performance.now() - start) / 1000 / seconds) {
    draw(brush, { time, images, words, width, height });
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  await stopped;
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

const folder = join(import.meta.dirname, '../films');
mkdirSync(folder, { recursive: true });

const wanted = process.argv[2] ?? '';
const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: ['--no-sandbox'],
});
const page = await browser.newPage();
const font = readFileSync(
  join(import.meta.dirname, '../../public/fonts/LotaGrotesqueAlt1-SemiBold.woff2'),
  'base64',
);
await page.setContent(
  `<style>@font-face { font-family: LotaGrotesqueAlt1-SemiBold; src: url(data:font/woff2;base64,${font}) }</style>`,
);
await page.evaluate(() => document.fonts.load('26px LotaGrotesqueAlt1-SemiBold'));

for (const [name, { draw, ...film }] of Object.entries(films)) {
  if (!name.includes(wanted)) continue;
  const drawInPage = await page.evaluateHandle<Draw>(`({ ${draw} }).draw`);
  const recorded = await page.evaluate(record, { ...film, draw: drawInPage, width: WIDTH, height: HEIGHT });
  writeFileSync(join(folder, name), Buffer.from(recorded, 'base64'));
}
await browser.close();
