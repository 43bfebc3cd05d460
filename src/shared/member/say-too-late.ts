import { showAlert } from '~/platform/dialogs';
import { resetTo } from '~/shared/deep-links/open-screens';

/**
 * For a page that was left open, and offered what can’t be done any more. Says why, and leads to where the member stands
 * now.
 */
export function sayTooLate(why: string) {
  resetTo([{ name: 'ClassicSplash' }]);
  showAlert({ title: why });
}
