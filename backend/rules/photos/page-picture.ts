import sharp, { type Sharp } from 'sharp';

import { median } from '../median.ts';
import type { Box } from './page-lines.ts';
import { openPhoto } from './small-jpeg.ts';

/** A picture of dark letters on white paper. Each dot has four bytes, and the first one says how light it is. */
export interface Picture {
  data: Uint8Array;
  width: number;
  height: number;
}

const toFile = (picture: Sharp) => picture.png({ compressionLevel: 1 }).toBuffer();

/** Removes the shadows and colours of a photo. White letters on a dark page become dark letters on white paper. */
export async function removeShadows(photo: Uint8Array): Promise<Buffer> {
  const upright = openPhoto(photo).autoOrient().flatten().greyscale();
  const grey = await toFile(upright.resize(3500, 3500, { fit: 'inside', withoutEnlargement: true }));
  const { width, height } = await sharp(grey).metadata();
  const small = await toFile(sharp(grey).resize({ width: 250 }));
  // Without the thin letters, only the paper is left.
  const paper = await toFile(sharp(small).median(13));
  // White letters make a dark page lighter.
  const isDark = (await lightOf(small)) > (await lightOf(paper));
  const around = await toFile(sharp(paper).blur(3).negate(!isDark));
  const input = await toFile(sharp(around).resize(width, height, { fit: 'fill' }));
  const page = await toFile(sharp(grey).negate(isDark));
  // "Colour dodge" divides the light of each dot by the light of the paper around it.
  return toFile(sharp(page).composite([{ input, blend: 'colour-dodge' }]));
}

const lightOf = async (picture: Buffer) => (await sharp(picture).stats()).channels[0]!.mean;

/** Straightens the lines of a curved page, such as in an open book: moves each column of dots up or down. */
export function straighten({ data, width, height }: Picture, words: readonly Box[]): Picture {
  const size = median(words.map(({ top, bottom }) => bottom - top));
  // Measures how steep the text is between each word and the next one in its line.
  const slopes = words.flatMap((word) => {
    const next = words.find(
      ({ left, top, bottom }) =>
        left > word.right &&
        left - word.right < size &&
        Math.abs(bottom - word.bottom) < 0.9 * size &&
        Math.abs(bottom - top - word.bottom + word.top) < size / 4,
    );
    if (!next) return [];
    const rise = next.top + next.bottom - word.top - word.bottom;
    return {
      x: (word.right + next.left) / 2,
      steepness: rise / (next.left + next.right - word.left - word.right),
    };
  });
  if (slopes.length < 20) return { data, width, height };
  // Finds the `tilt` and `bend` that fit best: the text at `x` is as steep as `tilt + bend * (x - middle)`.
  const averageOf = (numbers: number[]) => numbers.reduce((sum, number) => sum + number, 0) / numbers.length;
  const middle = averageOf(slopes.map(({ x }) => x));
  const tilt = averageOf(slopes.map(({ steepness }) => steepness));
  const bend =
    averageOf(slopes.map(({ x, steepness }) => (x - middle) * (steepness - tilt))) /
    averageOf(slopes.map(({ x }) => (x - middle) ** 2));
  const dots = new Uint32Array(data.buffer, data.byteOffset, width * height);
  const straight = new Uint32Array(width * height).fill(0xffffffff);
  for (let x = 0; x < width; x++) {
    const rise = Math.round((x - middle) * (tilt + (bend / 2) * (x - middle)));
    for (let y = Math.max(0, -rise); y < Math.min(height, height - rise); y++)
      straight[y * width + x] = dots[(y + rise) * width + x]!;
  }
  return { data: new Uint8Array(straight.buffer), width, height };
}
