import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { IconName } from 'design-system/blocks/icon/DSIcon';

export interface AppMessageAction {
  label: string;
  /** Runs once the message has gone; without it the button just takes the message away. */
  action?: () => void;
}

export interface AppMessage {
  /** At the bottom of the screen unless it says "TOAST-TOP". */
  messageType?: 'TOAST' | 'TOAST-TOP';
  message: { title?: string; body: string };
  icon?: IconName;
  /** The first two become the toast's buttons. */
  actions?: AppMessageAction[];
  /** In milliseconds. Null keeps the message until a button or the feature removes it. */
  dismissAfter?: number | null;
  onFinish?: () => void;
}

/** What wasn’t saved, and nothing but this offer of another try has kept. */
export interface UnsavedWork {
  /** The id of the meal or recipe, or what else it is about: a new try of the same takes the place of the offer. */
  subject: string;
  message: AppMessage;
}

export interface NotificationsState {
  notification: AppMessage | null;
  /** Told whenever no other message shows, until it is answered. */
  unsavedWork: UnsavedWork[];
  /** Counts the messages shown: each is a toast of its own, with its own time. */
  serial: number;
}

const initialState: NotificationsState = { notification: null, unsavedWork: [], serial: 0 };

const without = (work: readonly UnsavedWork[], subject: string) =>
  work.filter((one) => one.subject !== subject);

/** The one message shown over the screens. */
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
    /** It is being saved anew, or the member has let go of it. */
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
