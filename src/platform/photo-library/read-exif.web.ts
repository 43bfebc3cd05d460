import type { ImagePickerAsset } from 'expo-image-picker';

import type { Exif } from './read-exif';

// The browser's picker gives the file alone. A JPEG keeps the record near its beginning, written like a small TIFF file:
// directories of entries of 12 bytes, which name their kind first and where their value stands last.
const ROOM_FOR_RECORD = 128 * 1024;
const START_OF_JPEG = 0xff_d8;
const RECORD_SEGMENT = 0xff_e1;
const EXIF_NAME = 0x45_78_69_66;
const LITTLE_ENDIAN = 0x49_49;
const EXIF_DIRECTORY = 0x87_69;
const DATE_TIME_ORIGINAL = 0x90_03;
const DATE_LENGTH = 19;

export async function readExif({ file }: ImagePickerAsset): Promise<Exif | undefined> {
  if (!file) return undefined;
  try {
    return findExif(new DataView(await file.slice(0, ROOM_FOR_RECORD).arrayBuffer()));
  } catch {
    return undefined; // a damaged record points outside the file
  }
}

export function findExif(bytes: DataView): Exif | undefined {
  if (bytes.getUint16(0) !== START_OF_JPEG) return undefined;
  let segment = 2;
  while (bytes.getUint16(segment) !== RECORD_SEGMENT || bytes.getUint32(segment + 4) !== EXIF_NAME) {
    segment += 2 + bytes.getUint16(segment + 2);
  }

  const start = segment + 10;
  const isLittleEndian = bytes.getUint16(start) === LITTLE_ENDIAN;
  const findValue = (directory: number, kind: number) => {
    const count = bytes.getUint16(directory, isLittleEndian);
    for (let entry = directory + 2; entry < directory + 2 + 12 * count; entry += 12) {
      if (bytes.getUint16(entry, isLittleEndian) === kind) {
        return start + bytes.getUint32(entry + 8, isLittleEndian);
      }
    }
    return undefined;
  };

  const directory = findValue(start + bytes.getUint32(start + 4, isLittleEndian), EXIF_DIRECTORY);
  const date = directory && findValue(directory, DATE_TIME_ORIGINAL);
  if (!date) return undefined;
  const text = new Uint8Array(bytes.buffer, bytes.byteOffset + date, DATE_LENGTH);
  return { DateTimeOriginal: String.fromCodePoint(...text) };
}
