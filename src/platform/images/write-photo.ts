let writer: Worker | undefined;

/** Starts what writes the files, unless it runs. The camera has it ready before the first photo. */
export function startPhotoWriter(): Worker {
  if (writer) return writer;
  writer = new Worker('/photos/photo-writer.js');
  // Without a network it may not have arrived: the next photo tries anew.
  writer.addEventListener('error', () => {
    writer = undefined;
  });
  return writer;
}

const written = new Map<string, Blob>();

/** The photo as it is uploaded, if it was written so. Its address keeps it anyway, but takes a slow phone long to read. */
export const writtenPhoto = (uri: string): Blob | undefined => written.get(uri);

/** For the browser: writes a photo as it is uploaded, into a new file that lives as long as the page. */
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
