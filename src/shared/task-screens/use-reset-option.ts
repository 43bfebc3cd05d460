import { useRef } from 'react';

import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { findDuplicateEvents } from '~/domain/test-programme/task-completion';
import { deleteParticipantEvent } from '~/services/journal/participant-event-thunks';
import { sayTooLate } from '~/shared/member/say-too-late';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { EditOption } from './GenericTaskScreen';
import { showDeleteAlert } from './show-delete-alert';

/**
 * Returns the menu option that marks a task as incomplete. Afterwards, calls `leave`, or returns to the diary
 * if that is missing.
 */
export function useResetOption(leave?: () => void): EditOption {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const { completedEvents } = useParticipantEvents();
  const isResetting = useRef(false);
  const reset = async (event: ParticipantEvent) => {
    if (isResetting.current) return;
    isResetting.current = true;
    const records = findDuplicateEvents(event, completedEvents);
    const results = await Promise.all(records.map(({ id }) => dispatch(deleteParticipantEvent(id))));
    isResetting.current = false;
    const failure = results.find(deleteParticipantEvent.rejected.match);
    if (!failure) return (leave ?? navigation.popToTop)();
    const body = failure.payload ?? t('holding-page-content.not-reset');
    if (failure.meta.rejectedWithValue && failure.meta.isTooLate) return sayTooLate(body);
    showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
  };
  return {
    label: t('holding-page-content.action-sheet-option-delete'),
    onPress: (event) => showDeleteAlert(() => void reset(event)),
  };
}
