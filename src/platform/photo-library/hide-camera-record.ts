import { openCameraRecord, RECORD_SEGMENT, START_OF_JPEG } from './camera-record';

const START_OF_PICTURE = 0xff_da;
/** Agencies' own record of where and by whom a photo was taken. */
const PRESS_SEGMENT = 0xff_ed;
const ORIENTATION = 0x01_12;

const EMPTY_RECORD = [0x45, 0x78, 0x69, 0x66, 0, 0, 0x4d, 0x4d, 0, 0x2a, 0, 0, 0, 8];
const ONE_ENTRY = [0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1];

/** A record that says nothing but how the photo is turned upright. */
const recordOf = (orientation: number) => [...EMPTY_RECORD, ...ONE_ENTRY, 0, orientation, 0, 0];

/** Writes over what the camera of a JPEG wrote down, such as where the member lives. The picture stays as it is. */
export function hideCameraRecord(photo: Uint8Array<ArrayBuffer>): Uint8Array<ArrayBuffer> {
  const bytes = new DataView(photo.buffer, photo.byteOffset, photo.length);
  if (photo.length < 4 || bytes.getUint16(0) !== START_OF_JPEG) return photo;
  let segment = 2;
  while (segment + 4 < photo.length && bytes.getUint16(segment) !== START_OF_PICTURE) {
    const next = segment + 2 + bytes.getUint16(segment + 2);
    if ([RECORD_SEGMENT, PRESS_SEGMENT].includes(bytes.getUint16(segment))) {
      const orientation = readOrientation(bytes, segment);
      const record = orientation ? recordOf(orientation) : [];
      const content = photo.subarray(segment + 4, next).fill(0);
      if (record.length < content.length) content.set(record);
    }
    segment = next;
  }
  return photo;
}

function readOrientation(bytes: DataView, segment: number): number | undefined {
  try {
    const record = openCameraRecord(bytes, segment);
    const place = record?.find(record.firstDirectory, ORIENTATION);
    return place && record?.readNumber(place);
  } catch {
    return undefined; // a damaged record points outside the file
  }
}
