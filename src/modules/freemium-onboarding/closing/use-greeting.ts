import { useState } from 'react';

import { useGetMemberByUsernameQuery } from '~/services/member-directory/endpoints';
import { selectUnsentName } from '~/shared/outbox/outbox';
import { useAppSelector } from '~/store/store';
import '~/translations/en/first-name';
import { t } from '~/translations/i18n';

type Greeting = 'account-created.title' | 'account-created.title-treatment' | 'onboarding-complete.title';

/** Returns a greeting with the member's name, or without a name if it isn't known yet. */
export function useGreeting(text: Greeting) {
  const { data, isSuccess } = useGetMemberByUsernameQuery();
  // A name that was typed on the screen before may not have reached the backend yet.
  const [typedName] = useState(useAppSelector(selectUnsentName));
  const firstName = typedName ?? data?.details.name?.first_name ?? '';
  const greeting = t(text, { name: firstName.trim() });
  return { greeting: greeting.replace(', !', '!'), isNameMissing: isSuccess && firstName === '' };
}
