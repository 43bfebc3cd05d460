let writer: Worker | undefined;

/**
 * Starts the worker that creates the image files, if it isn't running. The camera calls this early, so that
 * the worker is ready for the first photo.
 */
export function startPhotoWriter(): Worker {
  if (writer) return writer;
  writer = new Worker('/photos/photo-writer.js');
  // Without a network, the worker's script may fail to load. The next photo starts a new worker.
  writer.addEventListener('error', () => {
    writer = undefined;
  });
  return writer;
}

const written = new Map<string, Blob>();

/**
 * Returns the file that `writePhoto` created for this URI, if any. Reading it from the URI takes long on slow
 * phones.
 */
export const getWrittenPhoto = (uri: string): Blob | undefined => written.get(uri);

/**
 * In a browser, converts a photo for uploading and returns the URI of the new file. The URI is valid until
 * the page closes.
 */
export async function writePhoto(picture: VideoFrame | Blob): Promise<string> {
  const photo = await askWriter(picture);
  const uri = URL.createObjectURL(photo);
  written.set(uri, photo);
  return uri;
}

function askWriter(picture: VideoFrame | Blob): Promise<Blob> {
  const worker = startPhotoWriter();
  const { port1: answer, port2 } = new MessageChannel();
  const answered = new AbortController();
  return new Promise((resolve, reject) => {
    answer.onmessage = ({ data }: MessageEvent<Blob | string>) => {
      answer.close();
      answered.abort();
      if (data instanceof Blob) resolve(data);
      else reject(new Error(data));
    };
    worker.addEventListener('error', ({ message }) => reject(new Error(message)), {
      signal: answered.signal,
    });
    worker.postMessage(picture, picture instanceof Blob ? [port2] : [port2, picture]);
  });
}
