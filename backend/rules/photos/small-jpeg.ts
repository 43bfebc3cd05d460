import sharp from 'sharp';

/** In pixels. */
const LONGEST_SIDE = 1024;

/**
 * Most JPEGs have one layer or ten. With 100,000, each photo would keep a thread busy for minutes. Four of them would stop
 * everything that needs one, such as signing in.
 */
const MOST_LAYERS = 1000;

/** Opens a file or its content. Throws if reading it would take too long. */
export function openPhoto(photo: Uint8Array | string) {
  const content = typeof photo === 'string' ? '' : Buffer.from(photo).toString('latin1');
  if (content.split('\xff\xda').length > MOST_LAYERS) throw new Error('The photo has too many layers.');
  return sharp(photo, { limitInputPixels: 25_000_000 });
}

/** Converts a photo to a small JPEG. Throws if the file isn't a picture. */
export const toSmallJpeg = async (photo: Uint8Array): Promise<Buffer> =>
  openPhoto(photo)
    .autoOrient()
    .resize(LONGEST_SIDE, LONGEST_SIDE, { fit: 'inside', withoutEnlargement: true })
    .flatten({ background: 'white' })
    .jpeg()
    .toBuffer();
