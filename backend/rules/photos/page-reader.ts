import { readFileSync } from 'node:fs';
import { parentPort } from 'node:worker_threads';
import { gunzipSync } from 'node:zlib';

import sharp, { type Sharp } from 'sharp';
import { createOCREngine, layoutFlags } from 'tesseract-wasm';

import { median } from '../median.ts';
import type { Task } from '../worker-thread.ts';
import { correctFractions } from './fraction-signs.ts';
import { readLines, type Box, type Paragraph, type Word } from './page-lines.ts';
import { removeShadows, straighten, type Picture } from './page-picture.ts';

// Runs in a worker thread, because reading a page would block the server for other requests.

const ENGINE = 'node_modules/tesseract-wasm/dist/tesseract-core.wasm';
const ENGLISH = 'node_modules/@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz';

/** In dots. Small words are enlarged to this height, because Tesseract then makes fewer mistakes. */
const HEIGHT = 32;
/** Larger pictures would need too much memory. */
const MOST_DOTS = 6_000_000;
/** How sure Tesseract must be of most words, from 0 to 1. Otherwise, the page can't be read, such as handwriting. */
const SURE = 0.8;

const ready = startEngine();

parentPort?.on('message', ({ input, result }: Task<Uint8Array>) => {
  void readPage(input).then((page) => result.postMessage(page));
});

async function startEngine() {
  // Hides messages of Tesseract such as "Estimating resolution as 405".
  console.warn = () => undefined;
  const engine = await createOCREngine({ wasmBinary: readFileSync(ENGINE) });
  engine.loadModel(gunzipSync(readFileSync(ENGLISH)));
  return engine;
}

/** Returns the paragraphs in a photo, or none if it shows no page that can be read. */
export async function readPage(photo: Uint8Array): Promise<Paragraph[]> {
  const page = await removeShadows(photo).catch(() => undefined);
  if (!page) return [];
  const engine = await ready;
  const { width, height } = await sharp(page).metadata();
  const words = await findWords(await toPicture(sharp(page)));
  const { rotation } = engine.getOrientation();
  const heights = words.map(({ left, top, right, bottom }) => Math.min(right - left, bottom - top));
  const size = Math.max(median(heights.filter((one) => one > 6)), 12);
  const scale = Math.min(HEIGHT / size, Math.sqrt(MOST_DOTS / width / height));
  // Tesseract sometimes thinks that small letters lie on their side. Then the second try reads them.
  for (const degrees of rotation > 0 ? [rotation, rotation - 90] : [0]) {
    const upright = sharp(page)
      .resize({ width: Math.round(width * scale) })
      .rotate(-degrees);
    const read = await readWords(await toPicture(upright));
    // Words that lie on their side are taller than wide.
    const isLying = (word: Word) => word.bottom - word.top > word.right - word.left;
    if (median(read.map((word) => (isLying(word) ? 0 : word.sureness))) > SURE) return readLines(read);
  }
  return [];
}

async function toPicture(page: Sharp): Promise<Picture> {
  const { data, info } = await page
    .toColourspace('srgb')
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { data, width: info.width, height: info.height };
}

/** Returns the places of the words in a picture, without reading them. */
async function findWords({ data, width, height }: Picture): Promise<Box[]> {
  const engine = await ready;
  const dots = new Uint8ClampedArray(data.buffer, data.byteOffset, data.length);
  engine.loadImage({ data: dots, width, height } as ImageData);
  return engine.getBoundingBoxes('word').map(({ rect }) => rect);
}

async function readWords(page: Picture): Promise<Word[]> {
  const engine = await ready;
  const straight = straighten(page, await findWords(page));
  await findWords(straight);
  const words = engine.getTextBoxes('word').map(({ text, rect, flags, confidence }) => ({
    ...rect,
    text: text.trim(),
    sureness: confidence,
    beginsLine: (flags & layoutFlags.StartOfLine) > 0,
  }));
  return correctFractions(straight, words);
}
