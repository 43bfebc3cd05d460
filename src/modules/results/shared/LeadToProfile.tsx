import { useLeadOn } from '~/shared/navigation/use-lead-on';
import { useAppNavigation } from '~/utils/navigation';

/** Takes the place of a screen that was opened by a link, without saying what it should show. */
export function LeadToProfile() {
  const navigation = useAppNavigation();
  useLeadOn(true, () => navigation.popTo('Profile'));
  return null;
}
