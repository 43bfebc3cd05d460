import { getWrittenPhoto } from '~/platform/images/write-photo';

import type { Upload } from './types';

export async function uploadFile(uri: string, { url, ...request }: Upload): Promise<number> {
  const body = getWrittenPhoto(uri) ?? (await (await fetch(uri)).blob());
  const { status } = await fetch(url, { ...request, body });
  return status;
}
