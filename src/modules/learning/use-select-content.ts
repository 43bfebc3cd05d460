import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { isUnanswered } from '~/services/base/fetch-error';
import {
  isInsufficientFundsError,
  learningJourneyEndpoints,
  useMarkContentAsCompletedMutation,
  usePurchaseContentMutation,
} from '~/services/learning-journey/endpoints';
import type { UserContent } from '~/services/learning-journey/types';
import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import '~/translations/en/learning';
import { useAppDispatch } from '~/store/store';
import { t } from '~/translations/i18n';
import { navigationRef, useAppNavigation } from '~/utils/navigation';

import { getContentAccessState } from './access-state';
import { createLearningContentEvent } from './learning-events';
import { learningReport } from './learning-report';

interface Options {
  /** Shows the content on the same screen instead of a new one. */
  replaceScreen?: boolean;
}

/** Returns a function that opens one of the parts of `parentContentId`, or offers to buy it. */
export function useSelectLearningContent(parentContentId?: string) {
  const dispatch = useAppDispatch();
  const openContent = useOpenContent(parentContentId);
  const [purchaseContent, purchase] = usePurchaseContentMutation();
  const { openModal } = useAppModal();
  const { showToast, showGenericErrorMessage } = useMessage();

  async function isOpenByNow({ id }: UserContent) {
    const { getUserContent } = learningJourneyEndpoints.endpoints;
    const afresh = { forceRefetch: true, subscribe: false };
    const { data } = await dispatch(getUserContent.initiate({ parentId: parentContentId }, afresh));
    return data?.some((part) => part.id === id && getContentAccessState(part)?.isLocked === false);
  }

  async function buy(content: UserContent, options?: Options) {
    const contentLinkId = content.id;
    freemiumAnalyticsService.track(createLearningContentEvent('LearningContent_Purchase_Requested', content));
    const { error } = await purchaseContent({ contentLinkId });
    if (!error || (isUnanswered(error) && (await isOpenByNow(content)))) openContent(content, options);
    else if (isInsufficientFundsError(error)) {
      showToast(t('learning.purchase-confirmation-modal.insufficient-funds'), {
        dismissAfter: DefaultUIMessageDismissTime,
      });
    } else {
      const message = 'Failed to unlock content';
      showGenericErrorMessage({ ...learningReport, message, cause: error, extra: { contentLinkId } });
    }
  }

  return (content: UserContent, options?: Options) => {
    const access = getContentAccessState(content);
    if (access?.isLocked === false) openContent(content, options);
    // Content opens by itself once its purchase is complete.
    const isOnItsWay = purchase.isLoading && purchase.originalArgs?.contentLinkId === content.id;
    if (!access?.canUnlock || isOnItsWay) return;
    const { price, currency } = access;
    openModal({
      type: 'LEARNING_PURCHASE_CONFIRMATION',
      modalContent: { price, currency, onConfirm: () => buy(content, options) },
    });
  };
}

function useOpenContent(parentContentId?: string) {
  const navigation = useAppNavigation();
  const takeQuiz = useTakeQuiz();
  const { showGenericErrorMessage } = useMessage();

  return (content: UserContent, { replaceScreen = false }: Options = {}) => {
    const { id, schema } = content;
    const place = { parentId: id, grandparentId: parentContentId };
    if (schema?.type === 'COLLECTION' && id === parentContentId) {
      const message = 'Loop detected whilst navigating to content';
      showGenericErrorMessage({ ...learningReport, message, extra: place });
    } else if (schema?.type === 'COLLECTION' && replaceScreen) navigation.setParams(place);
    // Another screen may be open by now, for example after a second tap or a slow purchase.
    else if (!navigation.isFocused()) return;
    else if (schema?.type === 'COLLECTION') navigation.push('LearningContent', place);
    else if (schema?.type === 'QUIZ') takeQuiz(content, schema.formId);
  };
}

function useTakeQuiz() {
  const navigation = useAppNavigation();
  const [markContentAsCompleted] = useMarkContentAsCompletedMutation();
  const { openModal } = useAppModal();

  return (content: UserContent, formId: string) => {
    let isReported = false;
    /** If this fails, the form can call it again. The event is reported only once. */
    const onFormSubmitSuccess = async () => {
      if (!isReported)
        freemiumAnalyticsService.track(createLearningContentEvent('LearningContent_Quiz_Completed', content));
      isReported = true;
      const contentStatusDto = { content_id: content.id, version_id: content.versionId };
      await markContentAsCompleted({ contentStatusDto }).unwrap();
      const route = navigationRef.getCurrentRoute();
      const isStillOpen = route?.name === 'GenericForm' && route.params.formId === formId;
      if (!isStillOpen) return;
      openModal({ type: 'LEARNING_CONTENT_COMPLETE' });
      navigationRef.goBack();
    };

    freemiumAnalyticsService.track(createLearningContentEvent('LearningContent_Quiz_Started', content));
    navigation.push('GenericForm', { formId, formType: 'program-reflection', onFormSubmitSuccess });
  };
}
