/** For the browser: gives the address of a new file, which lives as long as the page. */
export async function saveAsJpeg(picture: ImageBitmap, quality: number): Promise<string> {
  const canvas = new OffscreenCanvas(picture.width, picture.height);
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
}
