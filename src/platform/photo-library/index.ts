import {
  getMediaLibraryPermissionsAsync,
  launchImageLibraryAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';

import { usePermission } from '~/platform/permissions/use-permission';

const permission = {
  read: async () => (await getMediaLibraryPermissionsAsync()).status,
  ask: async () => (await requestMediaLibraryPermissionsAsync()).status,
};

export const usePhotoLibraryPermission = () => usePermission(permission);

/** Lets the member choose one photo; nothing when none was chosen. */
export async function pickPhoto({ quality }: { quality: number }): Promise<string | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality });
  return assets?.[0]?.uri || undefined;
}
