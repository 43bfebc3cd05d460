import { DSColors } from '../tokens/colors';

/** `Dark` is for full-screen videos. */
export type StoryColorMode = 'Light' | 'Dark' | 'LightGrey';

export const getBackgroundColor = ({ colorMode }: { colorMode?: StoryColorMode }) =>
  colorMode === 'Light' || colorMode === 'Dark' ? DSColors.surfacePrimary : DSColors.surfaceSecondary;

export function getBarColor({ mode, isViewed }: { mode?: StoryColorMode; isViewed: boolean }) {
  if (mode === 'Dark') return DSColors.surfacePrimary;
  return isViewed ? DSColors.secondaryBrandDefault : DSColors.surfaceTertiary;
}
