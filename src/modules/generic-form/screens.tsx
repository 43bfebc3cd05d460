import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    GenericForm: { formId: string; formType: string; onFormSubmitSuccess?: () => void };
  }
}

export const genericFormScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>{placeholderScreens(stack, ['GenericForm'])}</stack.Group>
);
