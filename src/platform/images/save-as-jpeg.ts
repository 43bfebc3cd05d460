interface Options {
  quality: number;
  /** Without it the picture keeps its size. */
  width?: number;
}

let writer: Worker | undefined;

/** Starts what writes the files, unless it runs. The camera has it ready before the first photo. */
export function startJpegWriter(): Worker {
  if (writer) return writer;
  writer = new Worker('/photos/jpeg-writer.js');
  // Without a network it may not have arrived: the next photo tries anew.
  writer.addEventListener('error', () => {
    writer = undefined;
  });
  return writer;
}

/** For the browser: gives the address of a new file, which lives as long as the page. */
export function saveAsJpeg(picture: VideoFrame | Blob, options: Options): Promise<string> {
  const worker = startJpegWriter();
  const { port1: answer, port2 } = new MessageChannel();
  return new Promise((resolve, reject) => {
    answer.onmessage = ({ data }: MessageEvent<Blob | string>) => {
      answer.close();
      if (data instanceof Blob) resolve(URL.createObjectURL(data));
      else reject(new Error(data));
    };
    worker.addEventListener('error', ({ message }) => reject(new Error(message)), { once: true });
    const handedOver = picture instanceof Blob ? [port2] : [port2, picture];
    worker.postMessage({ picture, ...options }, handedOver);
  });
}
