import { saveAsJpeg } from './save-as-jpeg';

const WIDTH = 1500;
const QUALITY = 0.5;

export async function compressPhoto(uri: string): Promise<string> {
  const file = await (await fetch(uri)).blob();
  return saveAsJpeg(await createImageBitmap(file, { resizeWidth: WIDTH, resizeQuality: 'high' }), QUALITY);
}
