const addresses = new Map<string, string>();

/** Tells where a photo lies that was sent from here: nobody has to fetch it again, while the app runs. */
export const keepOwnCopy = (photoId: string, address: string) => void addresses.set(photoId, address);

export const findOwnCopy = (photoId: string): string | undefined => addresses.get(photoId);
