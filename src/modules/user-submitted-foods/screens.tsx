import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup, SearchScreensGroup } from '~/shared/navigation/root-stack';

import type { PackPhoto } from './pack-photos';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** `imageType` selects the page: one of the photos, or the end. Default: `barcode`. */
    UGCInfo: { imageType: 'barcode' | 'nutrition' | 'ingredients' | 'front' | 'submitted' } | undefined;
    UGCCamera: { imageType: 'barcode' | 'nutrition' | 'ingredients' | 'front' } | undefined;
  }
  interface SearchRoutes {
    /** Index of the page to show after a photo was saved. */
    AddFoodToDatabase: { step?: 1 | 2 | 3 | 4 } | undefined;
    AddFoodPhotoCamera: { photoType: PackPhoto };
    CouldNotScoreFood: { id: string };
  }
}

const UGCInfoScreen = lazyScreen(async () => (await import('./freemium/UGCInfoScreen')).UGCInfoScreen);
const UGCCameraScreen = lazyScreen(async () => (await import('./freemium/UGCCameraScreen')).UGCCameraScreen);
const AddFoodToDatabaseScreen = lazyScreen(
  async () => (await import('./classic/AddFoodToDatabaseScreen')).AddFoodToDatabaseScreen,
);
const AddFoodPhotoCameraScreen = lazyScreen(
  async () => (await import('./classic/AddFoodPhotoCameraScreen')).AddFoodPhotoCameraScreen,
);
const CouldNotScoreFoodScreen = lazyScreen(
  async () => (await import('./classic/CouldNotScoreFoodScreen')).CouldNotScoreFoodScreen,
);

export const freemiumUGCScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="UGCInfo" component={UGCInfoScreen} />
    <stack.Screen name="UGCCamera" component={UGCCameraScreen} />
  </stack.Group>
);

/** Screens in the search stack of the Classic edition. */
export const addFoodScreensGroup: SearchScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="AddFoodToDatabase" component={AddFoodToDatabaseScreen} />
    <stack.Screen name="AddFoodPhotoCamera" component={AddFoodPhotoCameraScreen} />
    <stack.Screen name="CouldNotScoreFood" component={CouldNotScoreFoodScreen} />
  </stack.Group>
);
