// Reads barcodes apart from the page, which would stand still meanwhile. `zxing-reader.js` and its wasm file are copies
// of the package zxing-wasm.

/* global importScripts, ZXingWASM */
importScripts('zxing-reader.js');
ZXingWASM.prepareZXingModule({ overrides: { locateFile: (name) => new URL(name, self.location.href).href } });

const formats = {
  ean13: 'EAN13',
  ean8: 'EAN8',
  upc_a: 'UPCA',
  upc_e: 'UPCE',
  code128: 'Code128',
  code39: 'Code39',
  itf14: 'ITF',
};

/** The reader takes a UPC-A for an EAN-13 that begins with zero. On the pack stand twelve digits, as phones read them. */
function toBarcode({ text, format }) {
  const data = text.replace(/^0(?=\d{12}$)/, '');
  if (format === 'EAN13' && data !== text) return { data, type: 'upc_a' };
  return { data, type: Object.keys(formats).find((type) => formats[type] === format) };
}

// The page hears of errors alone, and so not of a wasm file that didn't load.
self.onunhandledrejection = ({ reason }) => {
  throw reason;
};

/** Answers every frame, also when there is nothing in it. */
self.onmessage = async ({ data }) => {
  if (data === 'end') return self.close();
  const { frame, types } = data;
  const { displayWidth: width, displayHeight: height } = frame;
  const canvas = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true });
  canvas.drawImage(frame, 0, 0);
  frame.close();
  const options = { formats: types.map((type) => formats[type]), maxNumberOfSymbols: 1 };
  const found = await ZXingWASM.readBarcodes(canvas.getImageData(0, 0, width, height), options);
  self.postMessage(found.map(toBarcode));
};
