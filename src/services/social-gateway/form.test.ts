/** @jest-environment node */
import sharp from 'sharp';

import { sendForm } from './form';

test('a shared photo says nothing of where it was taken, and stands upright all the same', async () => {
  const place = 'Home Street 1';
  const photo = await sharp({ create: { width: 2, height: 4, channels: 3, background: 'red' } })
    .jpeg()
    .withExif({ IFD3: { GPSMapDatum: place } })
    .withMetadata({ orientation: 6 })
    .toBuffer();
  expect(photo.includes(place)).toBe(true);

  const file = {
    uri: `data:image/jpeg;base64,${photo.toString('base64')}`,
    name: 'a.jpg',
    type: 'image/jpeg',
  };
  const send = sendForm<undefined, FormData>(() => ({ url: '/posts', form: { file } }));
  const { data } = await send(undefined, undefined, undefined, ({ body }) => ({ data: body }));
  const sent = Buffer.from(await (data!.get('file') as File).arrayBuffer());
  expect(sent.includes(place)).toBe(false);
  expect((await sharp(sent).metadata()).orientation).toBe(6);
  expect(await sharp(sent).raw().toBuffer()).toEqual(await sharp(photo).raw().toBuffer());
});
