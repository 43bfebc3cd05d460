// Cameras store data about a photo (Exif) in the format of a small TIFF file. It consists of directories with
// entries of 12 bytes. An entry begins with its kind, and ends with its value or the value's position.
export const START_OF_JPEG = 0xff_d8;
const RECORD_NAME = 0x45_78_69_66;
const LITTLE_ENDIAN = 0x49_49_2a_00;
const BIG_ENDIAN = 0x4d_4d_00_2a;

/**
 * Opens the Exif record at `place`. Returns `undefined` if there is none. In a JPEG, the record comes after
 * its name, "Exif".
 */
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
    /** Returns the position of the entry's last four bytes, which contain the value or its position. */
    find(directory: number, kind: number): number | undefined {
      const count = bytes.getUint16(directory, isLittleEndian);
      for (let entry = directory + 2; entry < directory + 2 + 12 * count; entry += 12) {
        if (bytes.getUint16(entry, isLittleEndian) === kind) return entry + 8;
      }
      return undefined;
    },
  };
}
