import { Image } from 'expo-image';

/**
 * Downloads images that will be shown soon. Ignores errors: an image that failed is loaded again when it is
 * shown.
 */
export function preloadImages(sources: readonly { uri: string }[]): void {
  if (sources.length > 0) void Image.prefetch(sources.map(({ uri }) => uri)).catch(() => undefined);
}
