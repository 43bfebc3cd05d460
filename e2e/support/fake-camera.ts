import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import sharp, { type Sharp } from 'sharp';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

import type { Scope } from './app.ts';

const { resolve } = createRequire(import.meta.url);
prepareZXingModule({
  overrides: { wasmBinary: readFileSync(resolve('zxing-wasm/writer/zxing_writer.wasm')) },
});

const SIZE = { width: 1280, height: 960 };

/**
 * Creates a fake camera for the browser, which shows the picture that a test chooses. A new picture appears
 * when the camera is next turned on.
 */
export function fakeCamera(scope: Scope) {
  const film = join(tmpdir(), `kiv-camera-${process.pid}-${Math.random()}.mjpeg`);
  scope.after(() => rmSync(film, { force: true }));
  const show = async (picture: Sharp) => writeFileSync(film, await picture.jpeg().toBuffer());
  return {
    browserArguments: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      `--use-file-for-fake-video-capture=${film}`,
    ],
    showMeal: (name: string) => show(sharp(mealPicture(name)).resize({ ...SIZE, fit: 'cover' })),
    async showBarcode(text: string, format: 'EAN13' | 'UPCA' | 'Code128') {
      const { image, error } = await writeBarcode(text, { format, scale: 4 });
      if (!image) throw new Error(error);
      const input = Buffer.from(await image.arrayBuffer());
      const wall = sharp({ create: { ...SIZE, channels: 3, background: 'white' } });
      await show(wall.composite([{ input }]));
    },
  };
}

/** Returns the path of one of the app's own photos of meals. The local backend recognises them. */
export const mealPicture = (name: string) => `assets/images/pre-defined-meals/${name}.jpeg`;
