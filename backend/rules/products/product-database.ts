import { z } from 'zod';

import { productSchema, type Product } from './product.ts';

/** The database allows 15 requests a minute from one address. */
const MOST_PER_MINUTE = 15;

/** In bytes. Products have a few kilobytes, and pictures about 30. */
const LARGEST = { product: 80_000, picture: 300_000 };

/** Times of the last requests, in milliseconds. */
const asked: number[] = [];

/** The zeros that short American barcodes leave out: "04963406" stands for "049000006346". */
const LEFT_OUT: readonly (readonly [RegExp, (...parts: string[]) => string])[] = [
  [
    /^([01]\d\d)(\d{3})([0-2])(\d)$/,
    (_, maker, product, end, check) => `${maker}${end}0000${product}${check}`,
  ],
  [/^([01]\d{3})(\d\d)3(\d)$/, (_, maker, product, check) => `${maker}00000${product}${check}`],
  [/^([01]\d{4})(\d)4(\d)$/, (_, maker, product, check) => `${maker}00000${product}${check}`],
  [/^([01]\d{5})([5-9])(\d)$/, (_, maker, product, check) => `${maker}0000${product}${check}`],
];

/** Returns the barcode, and if it may be a short American one, also the long one. */
const codesOf = (barcode: string): string[] => [
  barcode,
  ...LEFT_OUT.filter(([short]) => short.test(barcode)).map(([short, write]) => barcode.replace(short, write)),
];

const answer = z.object({ status: z.literal(1), product: productSchema });

/**
 * Asks the product database in the setting `PRODUCTS_URL` for the product with this barcode. Sends nothing else. Returns
 * `undefined` if the database doesn't know it, or if there is no such setting. Throws if the database doesn't respond.
 */
export async function askProductDatabase(barcode: string, signal: AbortSignal): Promise<Product | undefined> {
  for (const code of codesOf(barcode)) {
    const product = await askFor(code, signal);
    if (product) return product;
  }
  return undefined;
}

async function askFor(barcode: string, signal: AbortSignal): Promise<Product | undefined> {
  const { PRODUCTS_URL } = process.env;
  const now = performance.now();
  while (asked[0] !== undefined && asked[0] < now - 60_000) asked.shift();
  if (!PRODUCTS_URL) return undefined;
  if (asked.length >= MOST_PER_MINUTE) throw new Error('The product database was asked too often.');
  asked.push(now);
  const fields = Object.keys(productSchema.shape).join();
  const file = await download(`${PRODUCTS_URL}/${barcode}?fields=${fields}`, LARGEST.product, signal);
  return file && answer.safeParse(JSON.parse(file.toString())).data?.product;
}

/** Downloads the picture of a product, but only from the server of the database. Returns `undefined` if that fails. */
export async function downloadPicture(address: string, signal: AbortSignal): Promise<Buffer | undefined> {
  const { PRODUCTS_URL = '' } = process.env;
  const { origin } = new URL(PRODUCTS_URL.replace('//world.', '//images.'));
  return address.startsWith(`${origin}/`)
    ? download(address, LARGEST.picture, signal).catch(() => undefined)
    : undefined;
}

/** Returns the file, or `undefined` if there is none. Throws if it is too large or can't be downloaded. */
async function download(address: string, largest: number, signal: AbortSignal): Promise<Buffer | undefined> {
  const headers = { 'User-Agent': 'Kiv/1.0 (support@kiv.test)' };
  const response = await fetch(address, { headers, redirect: 'error', signal });
  if (response.status === 404) return undefined;
  if (!response.ok || !response.body) throw new Error(`The server responded with ${response.status}.`);
  const parts: Uint8Array[] = [];
  let size = 0;
  for await (const part of response.body) {
    parts.push(part);
    size += part.length;
    if (size > largest) throw new Error('The file is too large.');
  }
  return Buffer.concat(parts);
}
