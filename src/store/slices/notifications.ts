import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { IconName } from 'design-system/blocks/icon/DSIcon';

export interface AppMessageAction {
  label: string;
  /** Called after the message has closed. Without it, the button only closes the message. */
  action?: () => void;
}

export interface AppMessage {
  /** "TOAST-TOP" shows the message at the top of the screen. By default, it appears at the bottom. */
  messageType?: 'TOAST' | 'TOAST-TOP';
  message: { title?: string; body: string };
  icon?: IconName;
  /** Only the first two are shown, as buttons. */
  actions?: AppMessageAction[];
  /** In milliseconds. With `null`, the message stays until a button or the feature removes it. */
  dismissAfter?: number | null;
  onFinish?: () => void;
}

/** Work that couldn't be saved, with a message that offers to try again. */
export interface UnsavedWork {
  /**
   * Id of the meal, the recipe or whatever the work is about. A new offer replaces an earlier one for the
   * same subject.
   */
  subject: string;
  message: AppMessage;
}

export interface NotificationsState {
  notification: AppMessage | null;
  /** Offers to try again, newest last. The newest is shown whenever no other message and no modal is open. */
  unsavedWork: UnsavedWork[];
  /** Number of messages shown so far. Each one is a separate toast with its own timeout. */
  serial: number;
}

const initialState: NotificationsState = { notification: null, unsavedWork: [], serial: 0 };

const without = (work: readonly UnsavedWork[], subject: string) =>
  work.filter((one) => one.subject !== subject);

/** The message that is shown on top of all screens. There is only one at a time. */
export const notificationSlice = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    onShowNotification: (state, { payload }: PayloadAction<AppMessage>) => ({
      ...state,
      notification: payload,
      serial: state.serial + 1,
    }),
    onHideNotification: (state) => ({ ...state, notification: null }),
    workUnsaved: (state, { payload }: PayloadAction<UnsavedWork>) => ({
      ...state,
      notification: null,
      unsavedWork: [...without(state.unsavedWork, payload.subject), payload],
    }),
    /** Removes work that is being saved again, or that the member has discarded. */
    workSettled: (state, { payload: subject }: PayloadAction<string>) => ({
      ...state,
      unsavedWork: without(state.unsavedWork, subject),
    }),
  },
});

export const { onShowNotification, onHideNotification, workUnsaved, workSettled } = notificationSlice.actions;

export const selectNotifications = (state: { notifications: NotificationsState }) =>
  state.notifications.notification;
export const selectUnsavedWork = (state: { notifications: NotificationsState }) =>
  state.notifications.unsavedWork.at(-1);
export const selectNotificationSerial = (state: { notifications: NotificationsState }) =>
  state.notifications.serial;
