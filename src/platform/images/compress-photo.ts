import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

const WIDTH = 1500;
const QUALITY = 0.5;

/** Creates a JPEG copy of the photo in the size for uploads, and returns its URI. */
export async function compressPhoto(uri: string): Promise<string> {
  const photo = await ImageManipulator.manipulate(uri).resize({ width: WIDTH }).renderAsync();
  const file = await photo.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
  return file.uri;
}
