import type { ToastConfig } from '~/shared/messages/toasts';
import { lazyScreen } from '~/shared/navigation/lazy-screen';

/** Components for toasts that have their own design. */
export const toastConfig: ToastConfig = {
  ChallengeProgress: lazyScreen(
    async () => (await import('~/shared/programs/ChallengeProgressToast')).ChallengeProgressToast,
  ),
  error: lazyScreen(async () => (await import('~/shared/messages/ErrorToast')).ErrorToast),
};
