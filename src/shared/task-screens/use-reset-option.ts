import { useRef } from 'react';

import { deleteParticipantEvent } from '~/services/journal/participant-event-thunks';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { EditOption } from './GenericTaskScreen';
import { showDeleteAlert } from './show-delete-alert';

/** The way to make a task count as not done, for the menu of `GenericTaskScreen`. It leads to the diary, or elsewhere. */
export function useResetOption(leave?: () => void): EditOption {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const isResetting = useRef(false);
  const reset = async (eventId: string) => {
    if (isResetting.current) return;
    isResetting.current = true;
    const result = await dispatch(deleteParticipantEvent(eventId));
    isResetting.current = false;
    if (deleteParticipantEvent.fulfilled.match(result)) return (leave ?? navigation.popToTop)();
    const body = result.payload ?? t('holding-page-content.not-reset');
    showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
  };
  return {
    label: t('holding-page-content.action-sheet-option-delete'),
    onPress: ({ id }) => showDeleteAlert(() => void reset(id)),
  };
}
