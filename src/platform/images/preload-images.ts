import { Image } from 'expo-image';

/** Fetches pictures that will be shown soon. One that can't be had is fetched again when it is drawn. */
export function preloadImages(sources: readonly { uri: string }[]): void {
  if (sources.length > 0) void Image.prefetch(sources.map(({ uri }) => uri)).catch(() => undefined);
}
