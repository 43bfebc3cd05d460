import { marketingMessages } from '~/platform/marketing-messages';

import type { Properties } from '../../properties';
import { getAppProperties } from '../app-properties';
import { eventProperties } from '../event-properties';
import type { AnalyticsProvider } from '../types';

const eventAllowList = new Set([
  'program_homepage_card_viewed',
  'program_homepage_card_tapped',
  'program_task_started',
  'program_task_completed',
  'program_level_started',
  'program_level_completed',
  'program_task_progression',
  'program_progression_toast_tapped',
  'program_completion_screen_tapped',
  'program_completion_screen_viewed',
  'program_overview_screen_viewed',
  'program_overview_screen_tapped',
  'program_task_screen_viewed',
  'program_task_screen_tapped',
]);

function setPersonProperties(properties: Properties) {
  for (const [name, value] of Object.entries(properties)) {
    marketingMessages.setCustomUserAttribute(name, value);
  }
}

export const brazeService = {
  setup: () => setPersonProperties({ AppName: 'KIV' }),
  async setUserProfile({ username }) {
    marketingMessages.changeUser(username);
    setPersonProperties(await getAppProperties());
  },
  track(event) {
    if (eventAllowList.has(event.type)) marketingMessages.logCustomEvent(event.type, eventProperties(event));
  },
} satisfies AnalyticsProvider;
