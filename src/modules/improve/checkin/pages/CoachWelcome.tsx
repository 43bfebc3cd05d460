import { selectFirstName } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import type { CheckinFlow } from '../checkin-rules';
import { ConversationalCard } from './ConversationalCard';

export function CoachWelcome({ flow }: { flow: CheckinFlow }) {
  const name = useAppSelector(selectFirstName) ?? '';
  const isFirstWeek = flow === 'first-week-after-results';
  const body = t(
    `improve.checkin-flow.welcome-page.${isFirstWeek ? 'body-first-week-after-results' : 'body'}`,
    {
      name,
    },
  );
  return (
    <ConversationalCard
      // Without a name, the text would have a space before the comma.
      body={name ? body : body.replace(' ,', ',')}
      subtitle={
        isFirstWeek ? t('improve.checkin-flow.welcome-page.subtitle-first-week-after-results') : undefined
      }
    />
  );
}
