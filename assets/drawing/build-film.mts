/**
 * Films the scene that stands for every story video: node assets/drawing/build-film.mts
 * It takes as long as the film lasts.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

import { findBrowser } from '../../scripts/find-browser.mjs';
import { decorative, svg } from './parts/kit.mts';
import { lumo } from './parts/lumo.mts';

const SECONDS = 12;
const [width, height] = [360, 640];
/** Pixels for each point, so that the edges are sharp on a phone. */
const DENSITY = 2;

const figure = svg({ width: 480, height: 480, body: `<g transform="translate(240 440)">${lumo()}</g>` });

/** Runs in the page: draws the scene on a canvas and records it. */
async function film({
  picture,
  colors,
  seconds,
  width,
  height,
  density,
}: {
  picture: string;
  colors: string[];
  seconds: number;
  width: number;
  height: number;
  density: number;
}): Promise<string> {
  const canvas = Object.assign(document.createElement('canvas'), {
    width: width * density,
    height: height * density,
  });
  const brush = canvas.getContext('2d')!;
  brush.scale(density, density);
  const character = new Image();
  character.src = `data:image/svg+xml,${encodeURIComponent(picture)}`;
  await character.decode();

  const recorder = new MediaRecorder(canvas.captureStream(24), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 1_200_000,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise((resolve) => (recorder.onstop = resolve));

  const start = performance.now();
  recorder.start();
  for (let time = 0; time < seconds; time = (performance.now() - start) / 1000) {
    const turn = (2 * Math.PI * time) / seconds; // the end meets the beginning
    brush.fillStyle = colors[0]!;
    brush.fillRect(0, 0, width, height);
    colors.slice(1).forEach((color, place) => {
      brush.fillStyle = color;
      brush.beginPath();
      const angle = turn + place * 2.1;
      brush.arc(width / 2 + 130 * Math.cos(angle), height / 2 + 210 * Math.sin(angle), 60 + 14 * place, 0, 7);
      brush.fill();
    });
    brush.drawImage(character, width / 2 - 120, height / 2 - 130 + 10 * Math.sin(3 * turn), 240, 240);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  await stopped;
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: ['--no-sandbox'],
});
const page = await browser.newPage();
const colors = [decorative.cream[300], decorative.lime[300], decorative.purple[300], decorative.pink[200]];
const recorded = await page.evaluate(film, {
  picture: figure,
  colors,
  seconds: SECONDS,
  width,
  height,
  density: DENSITY,
});
await browser.close();

const folder = join(import.meta.dirname, '../films');
mkdirSync(folder, { recursive: true });
writeFileSync(join(folder, 'story.mp4'), Buffer.from(recorded, 'base64'));
