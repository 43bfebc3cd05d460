import { selectUserExperience } from '~/store/slices/app';
import { useAppSelector } from '~/store/store';
import { getUserCountryRegion } from '~/translations/locale';

import { LaunchClassicContent } from './LaunchClassicContent';
import { LaunchFreemiumContent } from './LaunchFreemiumContent';

/** The app's front door, in the form of the edition that this phone last showed, or that its region suggests. */
export function LaunchScreen() {
  const lastExperience = useAppSelector(selectUserExperience);
  const userExperience = lastExperience ?? (getUserCountryRegion() === 'US' ? 'FREE' : 'CLASSIC');
  return userExperience === 'FREE' ? <LaunchFreemiumContent /> : <LaunchClassicContent />;
}
