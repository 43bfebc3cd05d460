// Cameras write down what they know of a photo like a small TIFF file: directories of entries of 12 bytes, which name
// their kind first and end with their value, or with where that stands.
export const START_OF_JPEG = 0xff_d8;
const RECORD_NAME = 0x45_78_69_66;
const LITTLE_ENDIAN = 0x49_49_2a_00;
const BIG_ENDIAN = 0x4d_4d_00_2a;

/** Opens the record that begins at this place; nothing where something else does. A JPEG puts its name before it. */
export function openCameraRecord(bytes: DataView, place: number) {
  const start = bytes.getUint32(place) === RECORD_NAME ? place + 6 : place;
  const order = bytes.getUint32(start);
  if (order !== LITTLE_ENDIAN && order !== BIG_ENDIAN) return undefined;
  const isLittleEndian = order === LITTLE_ENDIAN;
  const readPlace = (at: number) => start + bytes.getUint32(at, isLittleEndian);
  return {
    firstDirectory: readPlace(start + 4),
    readPlace,
    readNumber: (at: number) => bytes.getUint16(at, isLittleEndian),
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
