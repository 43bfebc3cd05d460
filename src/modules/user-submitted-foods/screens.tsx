import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** A page of the flow: one of the photo steps, or the end. */
    UGCInfo: { imageType: 'barcode' | 'nutrition' | 'ingredients' | 'front' | 'submitted' };
    UGCCamera: undefined;
    AddFoodToDatabase: { step?: 1 | 2 | 3 | 4 } | undefined;
    AddFoodPhotoCamera: { photoType: string };
    CouldNotScoreFood: { id: string };
  }
}

export const freemiumUGCScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>{placeholderScreens(stack, ['UGCInfo', 'UGCCamera'])}</stack.Group>
);

/** Within the search stack of the Classic edition. */
export const addFoodScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, ['AddFoodToDatabase', 'AddFoodPhotoCamera', 'CouldNotScoreFood'])}
  </stack.Group>
);
