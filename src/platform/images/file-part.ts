import { File } from 'expo-file-system';

interface FilePart {
  name: string;
  type: string;
}

/** A file of this device as a part of a form. */
export async function readFilePart(uri: string, part: FilePart): Promise<Blob> {
  const file = new File(uri);
  // Forms take whatever gives its bytes.
  return { ...part, bytes: () => file.bytes() } as unknown as Blob;
}
