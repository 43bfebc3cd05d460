import type { Barcode, BarcodeType } from './barcode';

/** Between two looks at the camera's picture. */
const PAUSE_MS = 150;

interface Reading {
  types: readonly BarcodeType[];
  /** Called again and again while the same barcode is in view. */
  onBarcode: (barcode: Barcode) => void;
  onFailure: (message: string) => void;
}

/** For the browser, whose camera knows nothing of barcodes. Gives what ends the reading. */
export function readFrames(video: HTMLVideoElement, { types, onBarcode, onFailure }: Reading): () => void {
  const reader = new Worker('/barcode-reader/worker.js');
  let timer: ReturnType<typeof setTimeout>;

  function sendFrame() {
    try {
      // Unlike an ImageBitmap it is no copy, which would take longer than a press may wait for its answer.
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
    // It ends by itself: cut off, it would fail at what it still loads, and leave the camera's last frame open.
    reader.postMessage('end');
  };
}
