import { useRef, useState } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useSaveResponseMutation } from '~/services/forms/endpoints';
import type { FormConfig, FormErrorMessage } from '~/services/forms/types';
import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import { DefaultUIMessageWithActionDismissTime, useMessage } from '~/shared/messages/use-message';
import { useUnsavedWork } from '~/shared/navigation/work-in-hand';
import '~/translations/en/generic-form';
import { t } from '~/translations/i18n';
import { getSupportedLocaleStringFromCurrentLanguage } from '~/translations/locale';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { createAnswers, type FormAnswers } from './answers';
import type { useFormEvents } from './form-analytics';
import { getErrorMessage, getNextPageIndex, isCorrectAnswer } from './form-flow';
import { processAnswersForResponse } from './form-response';

interface Options {
  form: FormConfig;
  startedAt: string;
  track: ReturnType<typeof useFormEvents>;
  close: (source: 'back_button' | 'close_button') => void;
}

/**
 * Returns the current page of a form, and functions to move between pages. After the last page, saves the
 * answers.
 */
export function useForm({ form, startedAt, track, close }: Options) {
  const [control] = useState(createAnswers);
  const [{ currentPageIndex, pagesBefore, isLaterPage }, setPlace] = useState({
    currentPageIndex: 0,
    pagesBefore: [] as number[],
    isLaterPage: true,
  });
  const { showToast } = useMessage();
  const { openModal } = useAppModal();
  const finish = useFinishForm({ startedAt, track });
  const page = form.pages[currentPageIndex];

  const turnTo = (index: number, before: number[]) =>
    setPlace({ currentPageIndex: index, pagesBefore: before, isLaterPage: index > currentPageIndex });

  return {
    control,
    page,
    currentPageIndex,
    isLaterPage,

    /** Returns to the page that the member saw before. On the first page, closes the form. */
    handlePreviousPage() {
      if (currentPageIndex === 0) return close('back_button');
      track('form_back_button_pressed', { page_id: page?.id });
      turnTo(pagesBefore.at(-1) ?? 0, pagesBefore.slice(0, -1));
    },

    async handleNextPage() {
      const questions = (page?.components ?? []).flatMap((component) =>
        component.category === 'input' ? [component.questionId] : [],
      );
      if (!control.check(questions)) {
        showToast(t('generic-form.validation-errors.toast-message'));
        return;
      }
      const answers = control.getValues();
      const wrong = questions.find((id) => !isCorrectAnswer(answers, id));
      if (wrong !== undefined) {
        const modalContent = describeMistake(getErrorMessage(answers, wrong));
        openModal({ type: 'QUIZ_INCORRECT_ANSWER', modalContent });
        return;
      }
      const next = getNextPageIndex(currentPageIndex, form, answers);
      if (next === undefined) await finish(answers);
      else turnTo(next, [...pagesBefore, currentPageIndex]);
    },
  };
}

const describeMistake = ({ title, body, cta }: Partial<FormErrorMessage> = {}) => ({
  title: title ?? t('generic-form.validation-errors.error-title'),
  body: body ?? t('generic-form.validation-errors.error-body'),
  cta: {
    text: cta?.text ?? t('generic-form.validation-errors.error-cta.text'),
    accessibilityHint:
      cta?.accessibilityHint ?? t('generic-form.validation-errors.error-cta.accessibility-hint'),
  },
});

/**
 * Returns a function that saves the answers and then closes the form. If only the step after saving fails,
 * the next try doesn't save them again.
 */
function useFinishForm({ startedAt, track }: Pick<Options, 'startedAt' | 'track'>) {
  const { formId, formType, onFormSubmitSuccess } = useAppRoute<'GenericForm'>().params;
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const [saveResponse] = useSaveResponseMutation();
  const isSaved = useRef(false);
  useUnsavedWork(() => !isSaved.current);

  async function save(answers: FormAnswers) {
    const completedAt = new Date().toISOString();
    const locale = getSupportedLocaleStringFromCurrentLanguage();
    const formResponse = processAnswersForResponse(formId, startedAt, completedAt, locale, answers);
    await saveResponse({ formResponse }).unwrap();
    isSaved.current = true;
    track('form_submitted', { form_submission_time: completedAt });
    if (formType === 'generic') showToast(t('generic-form.success.submitting-form'));
  }

  return async (answers: FormAnswers) => {
    try {
      if (!isSaved.current) await save(answers);
      if (onFormSubmitSuccess) await onFormSubmitSuccess();
      else navigation.goBack();
    } catch (cause) {
      showToast(t('generic-form.error.submitting-form'), {
        dismissAfter: DefaultUIMessageWithActionDismissTime,
      });
      const message = 'Failed to submit form response';
      sentryService.captureException({ title: 'GenericFormScreen Error', message, cause });
    }
  };
}
