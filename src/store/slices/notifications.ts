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

export interface NotificationsState {
  notification: AppMessage | null;
  /** Counts the messages shown: each is a toast of its own, with its own time. */
  serial: number;
}

const initialState: NotificationsState = { notification: null, serial: 0 };

/** The one message shown over the screens. */
export const notificationSlice = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    onShowNotification: ({ serial }, { payload }: PayloadAction<AppMessage>) => ({
      notification: payload,
      serial: serial + 1,
    }),
    onHideNotification: ({ serial }) => ({ notification: null, serial }),
  },
});

export const { onShowNotification, onHideNotification } = notificationSlice.actions;

export const selectNotifications = (state: { notifications: NotificationsState }) =>
  state.notifications.notification;
export const selectNotificationSerial = (state: { notifications: NotificationsState }) =>
  state.notifications.serial;
