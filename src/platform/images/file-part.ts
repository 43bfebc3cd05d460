import { File } from 'expo-file-system';

interface FilePart {
  name: string;
  type: string;
}

/** A file of this device as a part of a form, changed if need be. */
export async function readFilePart(
  uri: string,
  part: FilePart,
  change = (file: Uint8Array<ArrayBuffer>) => file,
): Promise<Blob> {
  const file = new File(uri);
  // Forms take whatever gives its bytes.
  return { ...part, bytes: async () => change(await file.bytes()) } as unknown as Blob;
}
