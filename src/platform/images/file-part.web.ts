interface FilePart {
  name: string;
  type: string;
}

export async function readFilePart(
  uri: string,
  { name, type }: FilePart,
  change?: (file: Uint8Array<ArrayBuffer>) => Uint8Array<ArrayBuffer>,
): Promise<Blob> {
  const file = await fetch(uri);
  const content = change ? change(new Uint8Array(await file.arrayBuffer())) : await file.blob();
  return new File([content], name, { type });
}
