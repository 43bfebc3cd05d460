import { analyticsService } from '~/analytics/classic/analytics-service';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { cancelAllReminders } from '~/notifications/reschedule-reminders';
import { unregisterBugReportUser } from '~/platform/bug-reports';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { intercomService } from '~/platform/support-chat/intercom-service';

/** Runs one step of the log-out. If it fails, reports the error, so that the other steps still run. */
export async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (cause) {
    sentryService.captureException({ title: 'Logout error', message: 'A step of the log-out failed', cause });
  }
}

let hasPressedLogOut = false;

/** Marks that “Log out” was pressed in this tab. Other tabs sign out as well, but don't track the event. */
export function rememberLogOut() {
  hasPressedLogOut = true;
}

/** Cancels all reminders and logs out of the support chat. Callers don't have to wait for this. */
export function endContact() {
  void attempt(cancelAllReminders);
  void attempt(() => intercomService.setUser());
}

/**
 * Resets the analytics, the support chat and the bug reports after a log-out. Call this only when the
 * member's screens are gone: they would set the user again, and the next person's actions would count for
 * that user.
 */
export async function forgetMemberAround() {
  endContact();
  await attempt(() => freemiumAnalyticsService.reset());
  await attempt(() => analyticsService.resetUserProfile());
  await attempt(unregisterBugReportUser);
  if (hasPressedLogOut) await attempt(() => analyticsService.track({ type: 'log_out' }));
  hasPressedLogOut = false;
}
