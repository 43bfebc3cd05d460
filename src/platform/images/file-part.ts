import { File } from 'expo-file-system';

interface FilePart {
  name: string;
  type: string;
}

/** Prepares a local file for a form. `change` can modify its bytes. */
export async function readFilePart(
  uri: string,
  part: FilePart,
  change = (file: Uint8Array<ArrayBuffer>) => file,
): Promise<Blob> {
  const file = new File(uri);
  // Forms accept any object with a `bytes` function.
  return { ...part, bytes: async () => change(await file.bytes()) } as unknown as Blob;
}
