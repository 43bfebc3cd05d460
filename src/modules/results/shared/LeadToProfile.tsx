import { useCallOnceInView } from '~/shared/navigation/use-call-once-in-view';
import { useAppNavigation } from '~/utils/navigation';

/** Replaces a screen that a link opened without parameters, and goes to the profile. */
export function LeadToProfile() {
  const navigation = useAppNavigation();
  useCallOnceInView(true, () => navigation.popTo('Profile'));
  return null;
}
