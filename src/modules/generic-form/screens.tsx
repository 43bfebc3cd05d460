import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    GenericForm: {
      formId: string;
      formType: 'generic' | 'program-reflection';
      /** Called after the answers are saved, instead of going back. If it fails, the member can try again. */
      onFormSubmitSuccess?: () => Promise<unknown>;
    };
  }
}

/** Content of the app's modal. */
export const QuizIncorrectAnswer = lazyScreen(
  async () => (await import('./QuizIncorrectAnswer')).QuizIncorrectAnswer,
);
const GenericFormScreen = lazyScreen(async () => (await import('./GenericFormScreen')).GenericFormScreen);

export const genericFormScreensGroup: ScreensGroup = (stack) => (
  <stack.Screen name="GenericForm" component={GenericFormScreen} />
);
