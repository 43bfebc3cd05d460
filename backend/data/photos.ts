import { collection } from './collection.ts';

export interface StoredPhoto {
  id: string;
  username: string;
  /** The file, in Base64. */
  jpeg: string;
}

export const photos = collection<StoredPhoto>('photo');

/** The largest file that is taken, in bytes. */
export const LARGEST_PHOTO = 10_485_760;

export const isJpeg = (file: Uint8Array) => file[0] === 0xff && file[1] === 0xd8 && file[2] === 0xff;
