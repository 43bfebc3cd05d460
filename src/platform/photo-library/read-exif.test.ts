/** @jest-environment node */
import sharp from 'sharp';

import { findExif } from './read-exif.web';

const photo = () => sharp({ create: { width: 2, height: 2, channels: 3, background: 'red' } }).jpeg();
const read = async (image: ReturnType<typeof photo>) => {
  const { buffer, byteOffset, length } = await image.toBuffer();
  return findExif(new DataView(buffer, byteOffset, length));
};

it('finds when a photo was taken', async () => {
  const taken = { DateTimeOriginal: '2024:05:01 07:30:00' };
  expect(await read(photo().withExif({ IFD2: taken }))).toEqual(taken);
  expect(await read(photo().withExif({ IFD0: { Copyright: 'nobody' } }))).toBeUndefined();
});
