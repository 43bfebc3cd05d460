import { isWritten, writePhoto } from './write-photo';

export async function compressPhoto(uri: string): Promise<string> {
  return isWritten(uri) ? uri : writePhoto(await (await fetch(uri)).blob());
}
