// Writes pictures as JPEG apart from the page, which would stand still for half a second on a slow phone.

/** Takes a frame of the camera or a file; the answer goes to the port that comes with it. */
self.onmessage = async ({ data: { picture, width, quality }, ports: [answer] }) => {
  try {
    const resize = width === undefined ? {} : { resizeWidth: width, resizeQuality: 'high' };
    const bitmap = await createImageBitmap(picture, resize);
    const canvas = new OffscreenCanvas(bitmap.width, bitmap.height);
    canvas.getContext('2d').drawImage(bitmap, 0, 0);
    bitmap.close();
    answer.postMessage(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
  } catch (error) {
    answer.postMessage(String(error));
  } finally {
    if (picture instanceof VideoFrame) picture.close();
  }
};
