import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import type { TaskRouteParams } from '~/shared/navigation/task-route-params';

declare module '~/utils/navigation' {
  interface AppRoutes {
    SelectStudyStartDate: TaskRouteParams;
    TaskClearTestingSelectDate: {
      participantEventKey: string;
      text: { heading: string; description: string; miniTitle?: string };
    };
    /** `selectedDate` is in ISO 8601 format. */
    TaskConfirmDate: { participantEventKey: string; selectedDate: string };
    TaskConfirmDateVideo: undefined;
  }
}

const SelectStudyStartDateScreen = lazyScreen(
  async () => (await import('./SelectStudyStartDateScreen')).SelectStudyStartDateScreen,
);
const TaskClearTestingSelectDateScreen = lazyScreen(
  async () => (await import('./TaskClearTestingSelectDateScreen')).TaskClearTestingSelectDateScreen,
);
const TaskClearTestingConfirmDateScreen = lazyScreen(
  async () => (await import('./TaskClearTestingConfirmDateScreen')).TaskClearTestingConfirmDateScreen,
);
const TaskClearTestingConfirmDateVideoScreen = lazyScreen(
  async () =>
    (await import('./TaskClearTestingConfirmDateVideoScreen')).TaskClearTestingConfirmDateVideoScreen,
);

/** The screens for choosing the test day. */
export const startDateScreens: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="SelectStudyStartDate" component={SelectStudyStartDateScreen} />
    <stack.Screen name="TaskClearTestingSelectDate" component={TaskClearTestingSelectDateScreen} />
    <stack.Screen name="TaskConfirmDate" component={TaskClearTestingConfirmDateScreen} />
    <stack.Screen name="TaskConfirmDateVideo" component={TaskClearTestingConfirmDateVideoScreen} />
  </stack.Group>
);
