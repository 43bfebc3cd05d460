import { Asset } from 'expo-asset';
import type { ImageSourcePropType } from 'react-native';

/** The address of an image that comes with the app, as that of any other file. */
export async function getPackagedImageAddress(image: ImageSourcePropType): Promise<string> {
  const asset = await Asset.fromModule(image as number).downloadAsync();
  return asset.localUri ?? asset.uri;
}
