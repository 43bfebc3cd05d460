/** Cryptographically secure, both in browsers and in Node. */
export const getRandomBytes = (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count));
