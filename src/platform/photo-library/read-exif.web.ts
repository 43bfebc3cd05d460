import type { ImagePickerAsset } from 'expo-image-picker';

import { openCameraRecord, START_OF_JPEG } from './camera-record';
import type { Exif } from './read-exif';

const ROOM_FOR_RECORD = 128 * 1024;
const EXIF_DIRECTORY = 0x87_69;
const DATE_TIME_ORIGINAL = 0x90_03;
const DATE_LENGTH = 19;

/** Reads the file itself, because the browser's photo picker returns no Exif data. */
export async function readExif({ file }: ImagePickerAsset): Promise<Exif | undefined> {
  if (!file) return undefined;
  try {
    return findExif(new DataView(await file.slice(0, ROOM_FOR_RECORD).arrayBuffer()));
  } catch {
    return undefined; // a damaged record may point outside the file, which throws
  }
}

export function findExif(bytes: DataView): Exif | undefined {
  if (bytes.getUint16(0) !== START_OF_JPEG) return undefined;
  let segment = 2;
  let record = openCameraRecord(bytes, segment + 4);
  while (!record) {
    segment += 2 + bytes.getUint16(segment + 2);
    record = openCameraRecord(bytes, segment + 4);
  }
  const { firstDirectory, find, readPlace } = record;
  const directory = find(firstDirectory, EXIF_DIRECTORY);
  const date = directory && find(readPlace(directory), DATE_TIME_ORIGINAL);
  if (!date) return undefined;
  const text = new Uint8Array(bytes.buffer, bytes.byteOffset + readPlace(date), DATE_LENGTH);
  return { DateTimeOriginal: String.fromCodePoint(...text) };
}
