// Writes photos as they are uploaded, apart from the page, which would stand still for half a second on a slow phone.

const WIDTH = 1500;
const QUALITY = 0.5;

async function write(picture) {
  // A frame of the camera can be drawn as it is.
  const image = picture instanceof Blob ? await createImageBitmap(picture) : picture;
  const width = image.displayWidth ?? image.width;
  const height = image.displayHeight ?? image.height;
  const canvas = new OffscreenCanvas(WIDTH, Math.round((height * WIDTH) / width));
  const drawing = canvas.getContext('2d', { willReadFrequently: true });
  drawing.imageSmoothingQuality = 'high';
  drawing.drawImage(image, 0, 0, canvas.width, canvas.height);
  image.close();
  return canvas.convertToBlob({ type: 'image/jpeg', quality: QUALITY });
}

/** Takes a frame of the camera or a file; the answer goes to the port that comes with it. */
self.onmessage = async ({ data: picture, ports: [answer] }) => {
  try {
    answer.postMessage(await write(picture));
  } catch (error) {
    answer.postMessage(String(error));
  }
};
