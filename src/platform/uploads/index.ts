import { File } from 'expo-file-system';

import type { Upload } from './types';

/** Sends the bytes of a file as they are, and gives the status of the answer. */
export async function uploadFile(uri: string, { url, method, headers }: Upload): Promise<number> {
  const { status } = await new File(uri).upload(url, { httpMethod: method, headers });
  return status;
}
