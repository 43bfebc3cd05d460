import { stripNullAndUndefined, type Properties } from '../properties';
import type { ClassicAnalyticsEvent } from './types';

export const eventProperties = ({ type, ...fields }: ClassicAnalyticsEvent) => stripNullAndUndefined(fields);

/**
 * Returns the properties that an event changes in the member's analytics profile. Most events change none.
 */
export function eventPersonProperties(event: ClassicAnalyticsEvent): Properties | undefined {
  switch (event.type) {
    case 'nps_submitted': {
      const { nps, satisfaction, timing } = event;
      return { nps, satisfaction, [`nps_${timing}`]: nps, [`satisfaction_${timing}`]: satisfaction };
    }
    case 'personal_coaching_responded':
      return { personal_coaching_enabled: event.response };
    case 'notifications_accepted':
    case 'notifications_declined':
      return { notification_status: event.status };
    default:
      return undefined;
  }
}
