import type { Barcode, BarcodeType } from './barcode';

/** Pause between two checks of the camera's picture. */
const PAUSE_MS = 150;

interface Reading {
  types: readonly BarcodeType[];
  /** Called repeatedly while the same barcode is in view. */
  onBarcode: (barcode: Barcode) => void;
  onFailure: (message: string) => void;
}

/**
 * Looks for barcodes in a video. Only for browsers, whose cameras don't detect any. Returns a function that
 * stops it.
 */
export function readFrames(video: HTMLVideoElement, { types, onBarcode, onFailure }: Reading): () => void {
  const reader = new Worker('/barcode-reader/worker.js');
  let timer: ReturnType<typeof setTimeout>;

  function sendFrame() {
    try {
      // Unlike an `ImageBitmap`, a `VideoFrame` isn't a copy. Copying would delay the response to a press.
      const frame = new VideoFrame(video);
      reader.postMessage({ frame, types }, [frame]);
    } catch {
      wait(); // the camera is still starting, or just stopped
    }
  }
  const wait = () => {
    timer = setTimeout(sendFrame, PAUSE_MS);
  };

  reader.onmessage = ({ data }: MessageEvent<Barcode[]>) => {
    data.forEach(onBarcode);
    wait();
  };
  reader.onerror = ({ message }) => onFailure(message);
  wait();
  return () => {
    clearTimeout(timer);
    reader.onmessage = null;
    reader.onerror = null;
    // Lets the worker end by itself. Terminating it would cause errors in the files that it is still loading,
    // and leave the last frame open.
    reader.postMessage('end');
  };
}
