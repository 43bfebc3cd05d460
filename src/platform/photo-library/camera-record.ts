// A JPEG keeps what its camera wrote down near its beginning, like a small TIFF file: directories of entries of 12 bytes,
// which name their kind first and end with their value, or with where that stands.
export const START_OF_JPEG = 0xff_d8;
export const RECORD_SEGMENT = 0xff_e1;
const RECORD_NAME = 0x45_78_69_66;
const LITTLE_ENDIAN = 0x49_49;

/** Opens the record that the segment holds; nothing if it holds something else. */
export function openCameraRecord(bytes: DataView, segment: number) {
  if (bytes.getUint16(segment) !== RECORD_SEGMENT || bytes.getUint32(segment + 4) !== RECORD_NAME)
    return undefined;
  const start = segment + 10;
  const isLittleEndian = bytes.getUint16(start) === LITTLE_ENDIAN;
  const readPlace = (place: number) => start + bytes.getUint32(place, isLittleEndian);
  return {
    firstDirectory: readPlace(start + 4),
    readPlace,
    readNumber: (place: number) => bytes.getUint16(place, isLittleEndian),
    /** Where the end of the entry stands. */
    find(directory: number, kind: number): number | undefined {
      const count = bytes.getUint16(directory, isLittleEndian);
      for (let entry = directory + 2; entry < directory + 2 + 12 * count; entry += 12) {
        if (bytes.getUint16(entry, isLittleEndian) === kind) return entry + 8;
      }
      return undefined;
    },
  };
}
