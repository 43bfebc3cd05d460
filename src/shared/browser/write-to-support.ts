import { openWithPhone } from '~/platform/browser/open-with-phone';
import { settings } from '~/platform/settings';

/** Opens a new message in the phone's mail app. Without one, nothing happens. */
export const writeToSupport = (subject: string) =>
  openWithPhone(`mailto:${settings.supportEmail}?subject=${encodeURIComponent(subject)}`).catch(
    () => undefined,
  );
