import { showAlert } from '~/platform/dialogs';
import { resetTo } from '~/shared/deep-links/open-screens';

/**
 * Says why something is no longer possible, for example on a page that was left open for too long. Restarts
 * at the splash screen, which leads to the right screen.
 */
export function sayTooLate(why: string) {
  resetTo([{ name: 'ClassicSplash' }]);
  showAlert({ title: why });
}
