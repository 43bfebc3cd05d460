import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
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
    {placeholderScreens(stack, ['ProgramOverview'])}
    <stack.Screen name="ProgramTaskIntro" component={ProgramTaskIntroScreen} />
    <stack.Screen name="ProgramLessonInstructions" component={ProgramLessonInstructionsScreen} />
    {placeholderScreens(stack, ['ProgramLessonContent'])}
    <stack.Screen name="ProgramLessonTakeaway" component={ProgramLessonTakeawayScreen} />
    {placeholderScreens(stack, ['ProgramChallengeProgress'])}
    <stack.Screen name="ProgramChallengeCantDo" component={ProgramChallengeCantDoScreen} />
    <stack.Screen name="ProgramReflectionCompleted" component={ProgramReflectionCompletedScreen} />
  </stack.Group>
);
