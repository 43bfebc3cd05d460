import { File } from 'expo-file-system';

import type { Upload } from './types';

/** Uploads the file's bytes unchanged, and returns the status of the response. */
export async function uploadFile(uri: string, { url, method, headers }: Upload): Promise<number> {
  const { status } = await new File(uri).upload(url, { httpMethod: method, headers });
  return status;
}
