import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    GenericForm: {
      formId: string;
      formType: 'generic' | 'program-reflection';
      /** Runs once the answers are saved, in place of going back. When it fails, the member can try it again. */
      onFormSubmitSuccess?: () => Promise<unknown>;
    };
  }
}

/** Shown by the app's modal. */
export const QuizIncorrectAnswer = lazyScreen(
  async () => (await import('./QuizIncorrectAnswer')).QuizIncorrectAnswer,
);
const GenericFormScreen = lazyScreen(async () => (await import('./GenericFormScreen')).GenericFormScreen);

export const genericFormScreensGroup: ScreensGroup = (stack) => (
  <stack.Screen name="GenericForm" component={GenericFormScreen} />
);
