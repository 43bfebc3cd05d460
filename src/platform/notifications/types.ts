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
  /** When the notification was shown. */
  shownAt: Date;
}

/** How notifications of one kind sound and look; the phone's settings list it by its name. */
export interface NotificationChannel {
  id: string;
  name: string;
  vibrationPattern: number[];
  lightColor: string;
}
