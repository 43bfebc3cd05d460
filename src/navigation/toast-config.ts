import type { ToastConfig } from '~/shared/messages/toasts';
import { lazyScreen } from '~/shared/navigation/lazy-screen';

/** How the toasts with a look of their own are drawn. */
export const toastConfig: ToastConfig = {
  ChallengeProgress: lazyScreen(
    async () => (await import('~/shared/programs/ChallengeProgressToast')).ChallengeProgressToast,
  ),
  error: lazyScreen(async () => (await import('~/shared/messages/ErrorToast')).ErrorToast),
};
