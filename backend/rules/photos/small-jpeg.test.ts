import sharp from 'sharp';

import { toSmallJpeg } from './small-jpeg.ts';

test('refuses photos with thousands of layers, which take minutes', async () => {
  const photo = await sharp({ create: { width: 9, height: 9, channels: 3, background: 'red' } })
    .jpeg()
    .toBuffer();
  const layers = Buffer.from('\xff\xda'.repeat(2000), 'latin1');
  await expect(toSmallJpeg(Buffer.concat([photo, layers]))).rejects.toThrow('too many layers');
});
