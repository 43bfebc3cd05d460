/**
 * Draws the films that the backend streams:
 * node --import ./backend/alias.mjs assets/drawing/build-films.mts [part of a film's name]
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type * as Media from 'mediabunny';
import { chromium } from 'playwright-core';

import { cuesOf, lengthOf } from '../../backend/rules/subtitles.ts';
import { storyVideos } from '../../backend/tables/story-videos.ts';
import { findBrowser } from '../../scripts/find-browser.mjs';
import { bloodDeviceFilms } from './films/blood-device.mts';
import { caption, otherFilms, type Film } from './films/other-films.mts';
import { resultFilms } from './films/results.mts';
import { sensorFilms } from './films/sensor.mts';
import { frameOf, HEIGHT, WIDTH, type Ground, type Shots } from './films/stage.mts';
import { testDayFilms } from './films/test-days.mts';
import { svg } from './parts/kit.mts';

const FRAMES_A_SECOND = 16;
/** Pixels for each point, and bits a second. */
const PLAIN = { density: 1.5, bitrate: 250_000 };
const DETAILED = { density: 2, bitrate: 1_500_000 };

const drawn = (ground: Ground, films: Record<string, Shots>) =>
  Object.entries(films).map(([name, shots]): [string, Film] => {
    const { sentences } = storyVideos.find((film) => film.name === name)!;
    if (sentences.length !== shots.length) throw new Error(`${name} shows ${shots.length} sentences.`);
    const cues = cuesOf(sentences);
    const seconds = lengthOf(sentences);
    return [
      name,
      {
        seconds,
        draw(time) {
          const place = cues.findLastIndex(({ start }) => start <= time * seconds);
          const { text, start, end } = cues[place]!;
          // The page that plays this film shows no subtitles, so the film includes the text.
          const words = name === 'membership' ? caption(text, '#FFFFFF') : '';
          return frameOf(ground, shots[place]!, (time * seconds - start) / (end - start)) + words;
        },
      },
    ];
  });

const films = new Map([
  ...drawn('sensor', sensorFilms),
  ...drawn('blood', bloodDeviceFilms),
  ...drawn('days', testDayFilms),
  ...drawn('results', resultFilms),
  ...Object.entries(otherFilms),
]);
const missing = storyVideos.filter(({ name }) => !films.has(name));
if (missing.length > 0) throw new Error(`Not drawn yet: ${missing.map(({ name }) => name).join(', ')}`);

const fonts = ['Regular', 'SemiBold']
  .map((weight) => {
    const name = `LotaGrotesqueAlt1-${weight}`;
    const data = readFileSync(join(import.meta.dirname, `../../public/fonts/${name}.woff2`), 'base64');
    return `@font-face { font-family: '${name}'; src: url(data:font/woff2;base64,${data}) }`;
  })
  .join('');

interface Still {
  markup: string;
  seconds: number;
}

/** Returns the frames of a film. Equal frames in a row become one still, with the time that they last together. */
function stillsOf({ seconds, draw }: Film, density: number): Still[] {
  const stills: Still[] = [];
  const count = Math.round(seconds * FRAMES_A_SECOND);
  for (let frame = 0; frame < count; frame += 1) {
    const body = draw(frame / count);
    const style = body.includes('<text') ? `<style>${fonts}</style>` : '';
    const markup = svg({ width: WIDTH, height: HEIGHT, body: style + body }).replace(
      '<svg ',
      `<svg width="${WIDTH * density}" height="${HEIGHT * density}" `,
    );
    const last = stills.at(-1);
    if (last?.markup === markup) last.seconds += 1 / FRAMES_A_SECOND;
    else stills.push({ markup, seconds: 1 / FRAMES_A_SECOND });
  }
  return stills;
}

interface Recording {
  stills: Still[];
  width: number;
  height: number;
  bitrate: number;
}

/** Runs in the browser. Returns the film as base64. */
async function record({ stills, width, height, bitrate }: Recording): Promise<string> {
  const { BufferTarget, CanvasSource, Mp4OutputFormat, Output } = (
    globalThis as unknown as { Mediabunny: typeof Media }
  ).Mediabunny;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const brush = canvas.getContext('2d')!;
  const target = new BufferTarget();
  const output = new Output({ format: new Mp4OutputFormat({ fastStart: 'in-memory' }), target });
  const source = new CanvasSource(canvas, { codec: 'avc', bitrate, keyFrameInterval: 30 });
  output.addVideoTrack(source);
  await output.start();
  let time = 0;
  for (const { markup, seconds } of stills) {
    const image = Object.assign(new Image(), { src: `data:image/svg+xml,${encodeURIComponent(markup)}` });
    await image.decode();
    brush.drawImage(image, 0, 0);
    await source.add(time, seconds);
    time += seconds;
  }
  await output.finalize();
  const bytes = new Uint8Array(target.buffer!);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

const folder = join(import.meta.dirname, '../films');
mkdirSync(folder, { recursive: true });

const wanted = process.argv[2] ?? '';
const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: ['--no-sandbox'],
});
const queue = [...films].filter(([name]) => name.includes(wanted)).values();

async function recordFilms() {
  const page = await browser.newPage();
  // Browsers only encode video on pages from a secure origin, such as localhost.
  await page.route('http://localhost/', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('http://localhost/');
  await page.addScriptTag({
    path: join(import.meta.dirname, '../../node_modules/mediabunny/dist/bundles/mediabunny.cjs'),
  });
  for (const [name, film] of queue) {
    const { density, bitrate } = film.isDetailed ? DETAILED : PLAIN;
    const recorded = await page.evaluate(record, {
      stills: stillsOf(film, density),
      width: WIDTH * density,
      height: HEIGHT * density,
      bitrate,
    });
    writeFileSync(join(folder, `${name}.mp4`), Buffer.from(recorded, 'base64'));
  }
}

await Promise.all([recordFilms(), recordFilms()]);
await browser.close();
