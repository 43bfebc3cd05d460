import { useGetMemberByUsernameQuery } from '~/services/member-directory/endpoints';
import '~/translations/en/first-name';
import { t } from '~/translations/i18n';

type Greeting = 'account-created.title' | 'account-created.title-treatment' | 'onboarding-complete.title';

/** Greets the member by name, and as well as it can while the name isn't there. */
export function useGreeting(text: Greeting) {
  const { data, isSuccess } = useGetMemberByUsernameQuery();
  const firstName = data?.details.name?.first_name ?? '';
  const greeting = t(text, { name: firstName.trim() });
  return { greeting: greeting.replace(', !', '!'), isNameMissing: isSuccess && firstName === '' };
}
