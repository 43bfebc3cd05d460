interface FilePart {
  name: string;
  type: string;
}

export async function readFilePart(uri: string, { name, type }: FilePart): Promise<Blob> {
  const file = await (await fetch(uri)).blob();
  return new File([file], name, { type });
}
