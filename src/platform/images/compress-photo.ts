import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

const WIDTH = 1500;
const QUALITY = 0.5;

/** Writes the photo anew in the one size that is uploaded, and gives the address of the new file. */
export async function compressPhoto(uri: string): Promise<string> {
  const photo = await ImageManipulator.manipulate(uri).resize({ width: WIDTH }).renderAsync();
  const file = await photo.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
  return file.uri;
}
