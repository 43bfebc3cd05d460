export interface NotificationContent {
  title: string;
  body?: string;
  data?: Readonly<Record<string, unknown>>;
}

export interface ScheduledNotification {
  identifier: string;
  content: NotificationContent;
}

export interface NotificationPermission {
  status: 'granted' | 'denied' | 'undetermined';
  canAskAgain: boolean;
}

/** A member's tap on a notification. */
export interface NotificationTap {
  data: Readonly<Record<string, unknown>>;
  shownAt: Date;
}

/** Sets how one kind of notification sounds and looks. The phone's settings list it by its `name`. */
export interface NotificationChannel {
  id: string;
  name: string;
  vibrationPattern: number[];
  lightColor: string;
}
