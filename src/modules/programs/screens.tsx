import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

interface ProgramTask {
  levelId: string;
  taskId: string;
}

declare module '~/utils/navigation' {
  interface AppRoutes {
    ProgramIntroVideo: undefined;
    ProgramOverview: undefined;
    ProgramTaskIntro: ProgramTask;
    ProgramLessonInstructions: ProgramTask;
    ProgramLessonContent: ProgramTask;
    ProgramLessonTakeaway: ProgramTask;
    ProgramChallengeProgress: ProgramTask;
    ProgramChallengeCantDo: undefined;
    ProgramReflectionCompleted: undefined;
  }
}

const ProgramLessonContentScreen = lazyScreen(
  async () => (await import('./lesson/ProgramLessonContentScreen')).ProgramLessonContentScreen,
);
const ProgramOverviewScreen = lazyScreen(
  async () => (await import('./overview/ProgramOverviewScreen')).ProgramOverviewScreen,
);
const ProgramChallengeProgressScreen = lazyScreen(
  async () => (await import('./challenge/ProgramChallengeProgressScreen')).ProgramChallengeProgressScreen,
);
const ProgramIntroVideoScreen = lazyScreen(
  async () => (await import('./intro/ProgramIntroVideoScreen')).ProgramIntroVideoScreen,
);
const ProgramTaskIntroScreen = lazyScreen(
  async () => (await import('./intro/ProgramTaskIntroScreen')).ProgramTaskIntroScreen,
);
const ProgramLessonInstructionsScreen = lazyScreen(
  async () => (await import('./lesson/ProgramLessonInstructionsScreen')).ProgramLessonInstructionsScreen,
);
const ProgramLessonTakeawayScreen = lazyScreen(
  async () => (await import('./lesson/ProgramLessonTakeawayScreen')).ProgramLessonTakeawayScreen,
);
const ProgramChallengeCantDoScreen = lazyScreen(
  async () => (await import('./challenge/ProgramChallengeCantDoScreen')).ProgramChallengeCantDoScreen,
);
const ProgramReflectionCompletedScreen = lazyScreen(
  async () => (await import('./intro/ProgramReflectionCompletedScreen')).ProgramReflectionCompletedScreen,
);

export const programScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="ProgramIntroVideo" component={ProgramIntroVideoScreen} />
    <stack.Screen name="ProgramOverview" component={ProgramOverviewScreen} />
    <stack.Screen name="ProgramTaskIntro" component={ProgramTaskIntroScreen} />
    <stack.Screen name="ProgramLessonInstructions" component={ProgramLessonInstructionsScreen} />
    <stack.Screen name="ProgramLessonContent" component={ProgramLessonContentScreen} />
    <stack.Screen name="ProgramLessonTakeaway" component={ProgramLessonTakeawayScreen} />
    <stack.Screen name="ProgramChallengeProgress" component={ProgramChallengeProgressScreen} />
    <stack.Screen name="ProgramChallengeCantDo" component={ProgramChallengeCantDoScreen} />
    <stack.Screen name="ProgramReflectionCompleted" component={ProgramReflectionCompletedScreen} />
  </stack.Group>
);
