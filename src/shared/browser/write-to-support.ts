import { openWithPhone } from '~/platform/browser/open-with-phone';
import { settings } from '~/platform/settings';

/** Opens a new message to our support in the phone's mail app. Does nothing if there is no mail app. */
export const writeToSupport = (subject: string) =>
  openWithPhone(`mailto:${settings.supportEmail}?subject=${encodeURIComponent(subject)}`).catch(
    () => undefined,
  );
