import { selectIsTestUser } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

import { useKameleoonFlag } from './use-kameleoon-flag';

/** Whether the member may see the developer screens. */
export function useIsDevMenuAccessEnabled(): boolean {
  const isTester = useAppSelector(selectIsTestUser);
  return useKameleoonFlag('enable_dev_menu_access', 'off') === 'on' || isTester;
}
