import { marketingMessages } from '~/platform/marketing-messages';
import { settings } from '~/platform/settings';

import type { Properties } from '../../properties';
import type { FreemiumEvent } from '../app-events';
import { FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER } from '../app-name';
import type { IdentifiedUserProperties } from '../user-properties';

const brazeEventWhitelist: ReadonlySet<string> = new Set([
  'Confirm_Screen_Meal_Submitted',
  'Home_Screen_Viewed',
  'Core_Loop_Rewards_Viewed',
  'Meal_Logged_Reward_Viewed',
  'LevelUp_Screen_Viewed',
  'MindfulEatingStreak_Screen_Viewed',
  'Onboarding_Screen_Tapped',
  'Streak_Commitment_Screen_Tapped',
  'Meal_Commitment_Screen_Tapped',
  'Onboarding_Flow_Viewed',
  'LearningOverview_Screen_Viewed',
  'LearningOverview_Card_Tapped',
  'LearningTask_Started',
  'LearningTask_Completed',
  'AccountCreated_Screen_Viewed',
  'First_Meal_Log_Submitted',
]);

function setUserProperties(properties: Properties) {
  for (const [name, value] of Object.entries(properties)) {
    if (value !== undefined) marketingMessages.setCustomUserAttribute(name, value);
  }
}

export const freemiumBrazeService = {
  setup: () => setUserProperties({ AppName: FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER }),
  setUserProperties,
  setUserProfile({ username, ...properties }: IdentifiedUserProperties) {
    marketingMessages.changeUser(username);
    setUserProperties(properties);
  },
  track({ event_name, ...properties }: FreemiumEvent) {
    if (brazeEventWhitelist.has(event_name)) marketingMessages.logCustomEvent(event_name, properties);
  },
  optInToMarketing() {
    marketingMessages.setEmailSubscription('optedin');
    marketingMessages.addToSubscriptionGroup(settings.marketingGroupId);
  },
};
