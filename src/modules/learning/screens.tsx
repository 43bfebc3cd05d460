import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** The content whose parts are listed, and the one that holds it. Without either: the top level. */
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

/** What the app's modal shows of learning. */
export const learningModals = {
  LEARNING_CONTENT_COMPLETE: lazyScreen(
    async () => (await import('./modals/LearningContentComplete')).LearningContentComplete,
  ),
  LEARNING_PURCHASE_CONFIRMATION: lazyScreen(
    async () => (await import('./modals/LearningPurchaseConfirmation')).LearningPurchaseConfirmation,
  ),
};
