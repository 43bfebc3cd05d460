import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import { useAppNavigation } from '~/utils/navigation';

/** Replaces a screen that a link opened without parameters, and goes to the profile. */
export function LeadToProfile() {
  const navigation = useAppNavigation();
  useCallWhenInView(true, () => navigation.popTo('Profile'));
  return null;
}
