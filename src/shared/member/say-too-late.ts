import { showAlert } from '~/platform/dialogs';
import { resetTo } from '~/shared/deep-links/open-screens';

/** For a page that was left open, and offers what can't be done any more: says why, and leads where they belong now. */
export function sayTooLate(why: string) {
  resetTo([{ name: 'ClassicSplash' }]);
  showAlert({ title: why });
}
