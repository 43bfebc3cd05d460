import { Asset } from 'expo-asset';
import type { ImageSourcePropType } from 'react-native';

/** The address of an image that comes with the app, as that of any other file. */
export async function getPackagedImageAddress(image: ImageSourcePropType): Promise<string> {
  const { name, type, hash, uri } = Asset.fromModule(image as number);
  // An installed app has it as a resource, which counts as downloaded and which only image views can read: a copy of
  // the description has it written to a file.
  const asset = await new Asset({ name, type, hash, uri }).downloadAsync();
  return asset.localUri ?? asset.uri;
}
