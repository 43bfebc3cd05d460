import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** A page of the flow: one of the photo steps, or the end. */
    UGCInfo: { imageType: 'barcode' | 'nutrition' | 'ingredients' | 'front' | 'submitted' };
    UGCCamera: undefined;
  }
}

export const freemiumUGCScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="UGCInfo" component={PlaceholderScreen} />
    <stack.Screen name="UGCCamera" component={PlaceholderScreen} />
  </stack.Group>
);
