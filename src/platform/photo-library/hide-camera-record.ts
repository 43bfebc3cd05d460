import { openCameraRecord, START_OF_JPEG } from './camera-record';

type Photo = Uint8Array<ArrayBuffer>;

const START_OF_PNG = 0x89_50_4e_47;
const START_OF_WEBP = 0x57_45_42_50;
const SHORTEST = 12;

/**
 * Takes out of a photo what was written down about it, such as where the member lives, and what its camera put behind it,
 * such as a film with sound. The picture stays as it is, and upright.
 */
export function hideCameraRecord(photo: Photo): Photo {
  if (photo.length < SHORTEST) return photo;
  const bytes = new DataView(photo.buffer, photo.byteOffset, photo.length);
  if (bytes.getUint16(0) === START_OF_JPEG) return cleanJpeg(photo, bytes);
  if (bytes.getUint32(0) === START_OF_PNG) return cleanPng(photo, bytes);
  if (bytes.getUint32(8) === START_OF_WEBP) return cleanWebp(photo, bytes);
  return photo;
}

const SCAN = 0xff_da;
const END_OF_JPEG = 0xff_d9;
const COMMENT = 0xff_fe;
const ADOBE_COLOURS = 0xff_ee;
const COLOUR_PROFILE = 0x49_43_43_5f;

/** Cameras and programs have fifteen kinds of segments to themselves. Two of them say what the colours mean. */
function isNote(bytes: DataView, segment: number): boolean {
  const marker = bytes.getUint16(segment);
  if (marker === ADOBE_COLOURS || bytes.getUint32(segment + 4) === COLOUR_PROFILE) return false;
  return marker === COMMENT || (marker > 0xff_e0 && marker <= 0xff_ef);
}

function cleanJpeg(photo: Photo, bytes: DataView): Photo {
  let segment = 2;
  while (segment + 8 <= photo.length) {
    const marker = bytes.getUint16(segment);
    if (marker === END_OF_JPEG) return photo.slice(0, segment + 2);
    const next = segment + 2 + bytes.getUint16(segment + 2);
    if (isNote(bytes, segment)) writeOver(photo, bytes, segment + 4, next);
    segment = marker === SCAN ? findMarker(photo, next) : next;
  }
  return photo;
}

/** Within a scan, 0xff begins a marker unless one of these follows. */
const isOfScan = (byte = 0) => byte === 0 || byte === 0xff || (byte >= 0xd0 && byte <= 0xd7);

function findMarker(photo: Photo, from: number): number {
  let place = photo.indexOf(0xff, from);
  while (place >= 0 && isOfScan(photo[place + 1])) place = photo.indexOf(0xff, place + 1);
  return place < 0 ? photo.length : place;
}

const nameAt = (photo: Photo, place: number) => String.fromCodePoint(...photo.subarray(place, place + 4));

/** What draws a picture, also one that moves; all else are notes. */
const PNG_PICTURE = /^([A-Z].{3}|tRNS|gAMA|cHRM|sRGB|iCCP|cICP|sBIT|pHYs|acTL|fcTL|fdAT)$/;

function cleanPng(photo: Photo, bytes: DataView): Photo {
  let end = 8;
  let chunk = end;
  while (chunk + 12 <= photo.length) {
    const name = nameAt(photo, chunk + 4);
    const next = chunk + 12 + bytes.getUint32(chunk);
    const isTurned = name === 'eXIf' && readOrientation(bytes, chunk + 8) !== undefined;
    if (isTurned) {
      writeOver(photo, bytes, chunk + 8, next - 4);
      bytes.setUint32(next - 4, checksumOf(photo.subarray(chunk + 4, next - 4)));
    }
    if (isTurned || PNG_PICTURE.test(name)) {
      photo.copyWithin(end, chunk, next);
      end += next - chunk;
    }
    chunk = name === 'IEND' ? photo.length : next;
  }
  return photo.slice(0, end);
}

/** The remainder by which a PNG’s reader knows that a chunk is whole. */
function checksumOf(chunk: Uint8Array): number {
  let remainder = -1;
  for (const byte of chunk) {
    remainder ^= byte;
    for (let bit = 0; bit < 8; bit += 1) remainder = (remainder >>> 1) ^ (remainder & 1 ? 0xed_b8_83_20 : 0);
  }
  return ~remainder >>> 0;
}

const WEBP_PICTURE = /^(VP8[ LX]|ALPH|ANIM|ANMF|ICCP)$/;

function cleanWebp(photo: Photo, bytes: DataView): Photo {
  const end = 8 + bytes.getUint32(4, true);
  let chunk = SHORTEST;
  while (chunk + 8 <= Math.min(end, photo.length)) {
    const next = chunk + 8 + bytes.getUint32(chunk + 4, true);
    if (!WEBP_PICTURE.test(nameAt(photo, chunk))) writeOver(photo, bytes, chunk + 8, next);
    chunk = next + (next % 2);
  }
  return photo.slice(0, end);
}

/** Leaves nothing there but how the photo is turned upright. */
function writeOver(photo: Photo, bytes: DataView, from: number, to: number): void {
  const record = recordOf(readOrientation(bytes, from));
  const isNamed = nameAt(photo, from) === 'Exif';
  const content = photo.subarray(from, to).fill(0, isNamed ? 6 : 0);
  if (record.length < content.length) content.set(record, isNamed ? 6 : 0);
}

const ORIENTATION = 0x01_12;

function readOrientation(bytes: DataView, place: number): number | undefined {
  try {
    const record = openCameraRecord(bytes, place);
    const entry = record?.find(record.firstDirectory, ORIENTATION);
    return entry && record?.readNumber(entry);
  } catch {
    return undefined; // a damaged record points outside the file
  }
}

/** A record that says nothing but how the photo is turned. */
const recordOf = (orientation?: number): number[] =>
  orientation
    ? [0x4d, 0x4d, 0, 0x2a, 0, 0, 0, 8, 0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, orientation, 0, 0, 0, 0, 0, 0]
    : [];
