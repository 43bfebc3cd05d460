import { useState } from 'react';

import { useGetMemberByUsernameQuery } from '~/services/member-directory/endpoints';
import { selectUnsentName } from '~/shared/outbox/outbox';
import { useAppSelector } from '~/store/store';
import '~/translations/en/first-name';
import { t } from '~/translations/i18n';

type Greeting = 'account-created.title' | 'account-created.title-treatment' | 'onboarding-complete.title';

/** Greets the member by name, and as well as it can while the name isn't there. */
export function useGreeting(text: Greeting) {
  const { data, isSuccess } = useGetMemberByUsernameQuery();
  // Whoever has just typed their name is on the way here before it is.
  const [typedName] = useState(useAppSelector(selectUnsentName));
  const firstName = typedName ?? data?.details.name?.first_name ?? '';
  const greeting = t(text, { name: firstName.trim() });
  return { greeting: greeting.replace(', !', '!'), isNameMissing: isSuccess && firstName === '' };
}
