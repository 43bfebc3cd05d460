import { useEffect } from 'react';

import { useAppNavigation } from '~/utils/navigation';

/** Takes the place of a screen that was opened by a link, without saying what it should show. */
export function LeadToProfile() {
  const navigation = useAppNavigation();
  useEffect(() => navigation.popTo('Profile'), [navigation]);
  return null;
}
