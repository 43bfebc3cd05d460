/** From the secure source that browsers and Node have in common. */
export const getRandomBytes = (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count));
