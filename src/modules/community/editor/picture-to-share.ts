import { compressPhoto } from '~/platform/images/compress-photo';
import type { PickedPhoto } from '~/platform/photo-library';
import type { ImageFile } from '~/services/social-gateway/types';

/** Types that all phones and browsers can show. */
const COMMON_TYPES = ['image/jpeg', 'image/png', 'image/webp', 'image/gif'];

/** Maximum size of a photo, in bytes. The service refuses requests over 10 MB, including the text. */
const LARGEST = 10_000_000;

/**
 * Returns the photo as a file to upload. If it is too large, or others couldn't see its type, converts it to
 * a smaller JPEG. Returns `undefined` if the photo has no type.
 */
export async function readPictureToShare(photo: PickedPhoto): Promise<ImageFile | undefined> {
  // iPhones may not give the name of a photo. Uses the end of its address instead.
  const { uri, name = uri.split('/').at(-1), type, size = 0 } = photo;
  if (!name || !type) return undefined;
  if (COMMON_TYPES.includes(type) && size <= LARGEST) return { uri, name, type };
  return { uri: await compressPhoto(uri), name: name.replace(/(\.\w+)?$/, '.jpg'), type: 'image/jpeg' };
}
