import { writePhoto, writtenPhoto } from './write-photo';

export async function compressPhoto(uri: string): Promise<string> {
  return writtenPhoto(uri) ? uri : writePhoto(await (await fetch(uri)).blob());
}
