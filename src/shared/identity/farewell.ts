import { analyticsService } from '~/analytics/classic/analytics-service';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { cancelAllReminders } from '~/notifications/reschedule-reminders';
import { unregisterBugReportUser } from '~/platform/bug-reports';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { intercomService } from '~/platform/support-chat/intercom-service';

/** A step that fails keeps no other from happening. */
export async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (cause) {
    sentryService.captureException({ title: 'Logout error', message: 'A step of the log-out failed', cause });
  }
}

let hasPressedLogOut = false;

/** Other tabs follow the one in which it was pressed, and report nothing. */
export function rememberLogOut() {
  hasPressedLogOut = true;
}

/** Nobody waits for it. It also ends what an earlier start of the app has left. */
export function endContact() {
  void attempt(cancelAllReminders);
  void attempt(() => intercomService.setUser());
}

/**
 * Lets the services around the app forget the member. As long as their screens stand, these would name them again, and
 * file what the next person does under their name.
 */
export async function forgetMemberAround() {
  endContact();
  await attempt(() => freemiumAnalyticsService.reset());
  await attempt(() => analyticsService.resetUserProfile());
  await attempt(unregisterBugReportUser);
  if (hasPressedLogOut) await attempt(() => analyticsService.track({ type: 'log_out' }));
  hasPressedLogOut = false;
}
