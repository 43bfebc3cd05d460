import { compressPhoto } from '~/platform/images/compress-photo';
import type { PickedPhoto } from '~/platform/photo-library';
import type { ImageFile } from '~/services/social-gateway/types';

/** What every phone and browser shows. */
const COMMON_TYPES = ['image/jpeg', 'image/png', 'image/webp', 'image/gif'];

/** The service takes 10 MB, the text included. */
const LARGEST = 10_000_000;

/** The picture as it was taken; written anew only where others couldn't get or see it. Nothing if it has no type. */
export async function readPictureToShare(photo: PickedPhoto): Promise<ImageFile | undefined> {
  // An iPhone may keep back what the photo was called.
  const { uri, name = uri.split('/').at(-1), type, size = 0 } = photo;
  if (!name || !type) return undefined;
  if (COMMON_TYPES.includes(type) && size <= LARGEST) return { uri, name, type };
  return { uri: await compressPhoto(uri), name: name.replace(/(\.\w+)?$/, '.jpg'), type: 'image/jpeg' };
}
