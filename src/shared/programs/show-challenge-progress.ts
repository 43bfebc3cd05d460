import type { ProgramTask } from '~/domain/programs/program-levels';
import { showToastCard } from '~/shared/messages/toasts';

interface ChallengeProgress {
  /** The challenge before this progress. */
  prevActiveTask: ProgramTask;
  activeTask?: ProgramTask;
}

declare module '~/shared/messages/toasts' {
  interface ToastInputs {
    ChallengeProgress: ChallengeProgress;
  }
}

const CHALLENGE_PROGRESS_TOAST_DURATION = 5000;
const TOP_OFFSET = 64;

export const showChallengeProgress = (props: ChallengeProgress) =>
  showToastCard({
    type: 'ChallengeProgress',
    topOffset: TOP_OFFSET,
    props,
    visibilityTime: CHALLENGE_PROGRESS_TOAST_DURATION,
  });
