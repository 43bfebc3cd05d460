import { writePhoto, getWrittenPhoto } from './write-photo';

export async function compressPhoto(uri: string): Promise<string> {
  return getWrittenPhoto(uri) ? uri : writePhoto(await (await fetch(uri)).blob());
}
