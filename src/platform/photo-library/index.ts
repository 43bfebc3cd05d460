import {
  getMediaLibraryPermissionsAsync,
  launchImageLibraryAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';

import { usePermission } from '~/platform/permissions/use-permission';

import { readExif, type Exif } from './read-exif';

const permission = {
  read: async () => (await getMediaLibraryPermissionsAsync()).status,
  ask: async () => (await requestMediaLibraryPermissionsAsync()).status,
};

export const usePhotoLibraryPermission = () => usePermission(permission);

export interface PickedPhoto {
  uri: string;
  /** Name of the file. In some browsers, `uri` doesn't contain it. */
  name?: string;
  /** Media type, such as "image/jpeg". */
  type?: string;
  /** In bytes. */
  size?: number;
  /** Data that the camera stored in the photo. */
  exif?: Exif;
}

/** Lets the member choose one photo. Returns `undefined` if they choose none. */
export async function pickPhoto({ quality }: { quality: number }): Promise<PickedPhoto | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality, exif: true });
  const photo = assets?.[0];
  if (!photo?.uri) return undefined;
  const { uri, fileName, fileSize, mimeType } = photo;
  return {
    uri,
    name: fileName ?? undefined,
    type: mimeType,
    size: fileSize,
    exif: await readExif(photo),
  };
}
