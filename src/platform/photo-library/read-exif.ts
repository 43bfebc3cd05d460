import type { ImagePickerAsset } from 'expo-image-picker';

/** The Exif fields that the app reads. */
export interface Exif {
  /** Local time, such as "2024:05:01 07:30:00". */
  DateTimeOriginal?: string;
}

export const readExif = async ({ exif }: ImagePickerAsset): Promise<Exif | undefined> => exif ?? undefined;
