/** @jest-environment node */
import sharp from 'sharp';

import { sendForm } from './form';

test.each(['jpeg', 'png', 'webp'] as const)(
  'a shared %s contains no location, but keeps its orientation',
  async (format) => {
    const place = 'Home Street 1';
    const taken = await sharp({ create: { width: 200, height: 400, channels: 3, background: 'red' } })
      [format]()
      .withIccProfile('srgb')
      .withExif({ IFD3: { GPSMapDatum: place } })
      .withXmp(`<x:xmpmeta xmlns:x="adobe:ns:meta/">${place}</x:xmpmeta>`)
      .withMetadata({ orientation: 6 })
      .toBuffer();
    expect(taken.includes(place)).toBe(true);
    // Some phones append a short video with sound to the photo.
    const photo = Buffer.concat([taken, Buffer.from(`a film of ${place}`)]);

    const file = {
      uri: `data:image/${format};base64,${photo.toString('base64')}`,
      name: `a.${format}`,
      type: `image/${format}`,
    };
    const send = sendForm<undefined, FormData>(() => ({ url: '/posts', form: { file } }));
    const { data } = await send(undefined, undefined, undefined, ({ body }) => ({ data: body }));
    const sent = Buffer.from(await (data!.get('file') as File).arrayBuffer());
    expect(sent.includes(place)).toBe(false);
    const { orientation, icc, xmp } = await sharp(sent, { failOn: 'warning' }).metadata();
    expect(String(xmp)).not.toMatch(place);
    expect([orientation, icc?.length]).toEqual([6, (await sharp(taken).metadata()).icc?.length]);
    expect(await sharp(sent).raw().toBuffer()).toEqual(await sharp(taken).raw().toBuffer());
  },
);
