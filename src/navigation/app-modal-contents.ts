import { communityModals } from '~/modules/community/screens';
import { FoodInEditQuantityModal } from '~/modules/core-loop/screens';
import { HealthIntegrationModal } from '~/modules/readiness-score/screens';
import { barcodeModals } from '~/modules/core-loop/barcode-modals';
import { QuizIncorrectAnswer } from '~/modules/generic-form/screens';
import { journalModals } from '~/modules/journal/journal-modals';
import { learningModals } from '~/modules/learning/screens';
import { planningModals } from '~/modules/planning/planning-modals';
import { programModals } from '~/modules/programs/program-modals';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { AppModalContents } from '~/shared/app-modal/modal-contents';

/** Contents of the app's modal, by type. Each one loads when it is first needed. */
export const appModalContents: AppModalContents = {
  ...journalModals,
  ...communityModals,
  ...barcodeModals,
  ...learningModals,
  FOOD_IN_EDIT_QUANTITY_MODAL: FoodInEditQuantityModal,
  FORCE_UPDATE: lazyScreen(async () => (await import('~/shared/app-updates/ForceUpdate')).ForceUpdate),
  FREEMIUM_APP_FEEDBACK: lazyScreen(
    async () =>
      (await import('~/modules/core-loop/feedback/FreemiumAppFeedbackModal')).FreemiumAppFeedbackModal,
  ),
  GENERIC_MODAL: lazyScreen(async () => (await import('~/shared/app-modal/GenericModal')).GenericModal),
  HEALTH_INTEGRATION: HealthIntegrationModal,
  ...planningModals,
  ...programModals,
  QUIZ_INCORRECT_ANSWER: QuizIncorrectAnswer,
  STREAK_REPAIR: lazyScreen(
    async () => (await import('~/modules/core-loop/streak-repair/StreakRepairModal')).StreakRepairModal,
  ),
  UGC_INTRO: lazyScreen(async () => (await import('~/modules/core-loop/food-submission/UGCIntro')).UGCIntro),
  UGC_UNAVAILABLE: lazyScreen(
    async () => (await import('~/modules/core-loop/food-submission/UGCUnavailable')).UGCUnavailable,
  ),
};
