import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /**
     * `parentId` is the content whose parts are listed, and `grandparentId` the content that contains it.
     * Without them, the screen lists the top level.
     */
    LearningContent: { parentId?: string; grandparentId?: string } | undefined;
  }
}

/** Also the third tab of the Freemium edition. */
export const LearningContentScreen = lazyScreen(
  async () => (await import('./LearningContentScreen')).LearningContentScreen,
);

export const learningScreensGroup: ScreensGroup = (stack) => (
  <stack.Screen name="LearningContent" component={LearningContentScreen} />
);

/** Contents of the app's modal. */
export const learningModals = {
  LEARNING_CONTENT_COMPLETE: lazyScreen(
    async () => (await import('./modals/LearningContentComplete')).LearningContentComplete,
  ),
  LEARNING_PURCHASE_CONFIRMATION: lazyScreen(
    async () => (await import('./modals/LearningPurchaseConfirmation')).LearningPurchaseConfirmation,
  ),
};
