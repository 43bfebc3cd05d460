import { selectUserExperience } from '~/store/slices/app';
import { useAppSelector } from '~/store/store';
import { getUserCountryRegion } from '~/translations/locale';

import { LaunchClassicContent } from './LaunchClassicContent';
import { LaunchFreemiumContent } from './LaunchFreemiumContent';

/**
 * The first screen without a login. Shows the edition that was last used on this phone, or else the usual one
 * in its region.
 */
export function LaunchScreen() {
  const lastExperience = useAppSelector(selectUserExperience);
  const userExperience = lastExperience ?? (getUserCountryRegion() === 'US' ? 'FREE' : 'CLASSIC');
  return userExperience === 'FREE' ? <LaunchFreemiumContent /> : <LaunchClassicContent />;
}
