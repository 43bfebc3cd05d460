import {
  scheduleBloodTestReminderNotification,
  scheduleCouldNotScoreFoodTestNotification,
  scheduleOpenFoodDetailsTestNotification,
  scheduleOpenJournalTestNotification,
  scheduleOpenSetMealTestNotification,
  scheduleOpenTaskTestNotification,
} from '~/notifications/test-notifications';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';

const notifications = {
  'set meal': scheduleOpenSetMealTestNotification,
  task: scheduleOpenTaskTestNotification,
  journal: scheduleOpenJournalTestNotification,
  'food details': scheduleOpenFoodDetailsTestNotification,
  'could not score food': scheduleCouldNotScoreFoodTestNotification,
  'blood test reminder': scheduleBloodTestReminderNotification,
};

export const TriggerNotifications = () => (
  <DrawerExpandableRow label="Trigger notifications">
    {Object.entries(notifications).map(([name, schedule]) => (
      <DrawerRow key={name} textLabel={`Trigger ${name} notification`} onPress={() => void schedule()} />
    ))}
  </DrawerExpandableRow>
);
