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

export const programScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'ProgramIntroVideo',
      'ProgramOverview',
      'ProgramTaskIntro',
      'ProgramLessonInstructions',
      'ProgramLessonContent',
      'ProgramLessonTakeaway',
      'ProgramChallengeProgress',
      'ProgramChallengeCantDo',
      'ProgramReflectionCompleted',
    ])}
  </stack.Group>
);
