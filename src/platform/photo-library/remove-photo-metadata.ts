import { openCameraRecord, START_OF_JPEG } from './camera-record';

type Photo = Uint8Array<ArrayBuffer>;

const START_OF_PNG = 0x89_50_4e_47;
const START_OF_WEBP = 0x57_45_42_50;
const SHORTEST = 12;

/**
 * Removes data about the photo, such as where it was taken, and anything that the camera added after the
 * picture, such as a video. The picture and its orientation stay the same.
 */
export function removePhotoMetadata(photo: Photo): Photo {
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

/**
 * Whether the segment contains notes: a comment, or one of the 15 kinds of segments for cameras and programs.
 * Two of these kinds describe the colours, and must stay.
 */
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

/** Whether 0xff and this byte are part of the picture's data. Otherwise they begin a new segment. */
const isImageData = (byte = 0) => byte === 0 || byte === 0xff || (byte >= 0xd0 && byte <= 0xd7);

function findMarker(photo: Photo, from: number): number {
  let place = photo.indexOf(0xff, from);
  while (place >= 0 && isImageData(photo[place + 1])) place = photo.indexOf(0xff, place + 1);
  return place < 0 ? photo.length : place;
}

const nameAt = (photo: Photo, place: number) => String.fromCodePoint(...photo.subarray(place, place + 4));

/** Names of the chunks that a PNG needs to show its picture or animation. All others are notes. */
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

/** Returns the CRC-32 checksum with which programs check a chunk of a PNG. */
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

/** Overwrites these bytes with zeros, but keeps the photo's orientation. */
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
    return undefined; // a damaged record may point outside the file, which throws
  }
}

/** Returns a record that only contains the photo's orientation. Empty if there is none. */
const recordOf = (orientation?: number): number[] =>
  orientation
    ? [0x4d, 0x4d, 0, 0x2a, 0, 0, 0, 8, 0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, orientation, 0, 0, 0, 0, 0, 0]
    : [];
