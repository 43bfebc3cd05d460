import { Asset } from 'expo-asset';
import type { ImageSourcePropType } from 'react-native';

/** Returns a URI from which any code can read an image that is included in the app. */
export async function getPackagedImageAddress(image: ImageSourcePropType): Promise<string> {
  const { name, type, hash, uri } = Asset.fromModule(image as number);
  // In an installed app, the image is a resource that only image views can read. It counts as downloaded, so
  // `downloadAsync` would do nothing. A new `Asset` with the same data is copied to a file.
  const asset = await new Asset({ name, type, hash, uri }).downloadAsync();
  return asset.localUri ?? asset.uri;
}
