const addresses = new Map<string, string>();

/** Remembers the local address of an uploaded photo, so that it isn't downloaded again while the app runs. */
export const keepOwnCopy = (photoId: string, address: string) => void addresses.set(photoId, address);

export const findOwnCopy = (photoId: string): string | undefined => addresses.get(photoId);
