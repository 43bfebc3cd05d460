import { useLeadOn } from '~/shared/navigation/use-lead-on';
import { useAppNavigation } from '~/utils/navigation';

/** Replaces a screen that a link opened without parameters, and goes to the profile. */
export function LeadToProfile() {
  const navigation = useAppNavigation();
  useLeadOn(true, () => navigation.popTo('Profile'));
  return null;
}
