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

const written = new Set<string>();

/** Whether the photo is as it is uploaded, and needn't be written once more. */
export const isWritten = (uri: string) => written.has(uri);

/** For the browser: writes a photo as it is uploaded, into a new file that lives as long as the page. */
export async function writePhoto(picture: VideoFrame | Blob): Promise<string> {
  const uri = URL.createObjectURL(await askWriter(picture));
  written.add(uri);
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
