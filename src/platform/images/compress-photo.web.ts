import { saveAsJpeg } from './save-as-jpeg';

export async function compressPhoto(uri: string): Promise<string> {
  const file = await (await fetch(uri)).blob();
  return saveAsJpeg(file, { width: 1500, quality: 0.5 });
}
