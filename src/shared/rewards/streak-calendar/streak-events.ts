import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import type { DayStatus } from '~/domain/meal/meal-reward';

export const StreakHistoryScreenTappedLocation = {
  LONGEST_STREAK: 'longest_streak',
  MINDFUL_EATING_DAYS: 'mindful_eating_days',
} as const;
export type StreakHistoryScreenTappedLocation =
  (typeof StreakHistoryScreenTappedLocation)[keyof typeof StreakHistoryScreenTappedLocation];

export const MindfulEatingMealHistoryItemTappedLocation = {
  PREV: 'previous_day',
  NEXT: 'next_day',
  DATE: 'date',
  MEAL_NAME: 'meal_name',
} as const;
export type MindfulEatingMealHistoryItemTappedLocation =
  (typeof MindfulEatingMealHistoryItemTappedLocation)[keyof typeof MindfulEatingMealHistoryItemTappedLocation];

export const createStreakHistoryScreenCalendarDayTappedEvent = (dayStatus: DayStatus): FreemiumEvent => ({
  event_name: 'MindfulEating_Calendar_Item_Tapped',
  tap_location: 'calendar_day',
  status: dayStatus,
});

export const createStreakHistoryScreenJourneyCardTappedEvent = (
  tapLocation: StreakHistoryScreenTappedLocation,
): FreemiumEvent => ({ event_name: 'MindfulEating_Journey_Item_Tapped', tap_location: tapLocation });

export const createMindfulEatingMealHistoryItemTappedEvent = (
  tapLocation: MindfulEatingMealHistoryItemTappedLocation,
  dayOffset?: number,
): FreemiumEvent => ({
  event_name: 'MindfulEating_Meal_History_Item_Tapped',
  tap_location: tapLocation,
  ...(typeof dayOffset === 'number' && { day_offset: dayOffset }),
});

const timeLeft = (hours: number, minutes: number) => ({
  hours_remaining: String(hours),
  minutes_remaining: String(minutes),
  total_minutes_remaining: String(hours * 60 + minutes),
});

export const createStreakRepairCountdownViewedEvent = (hours: number, minutes: number): FreemiumEvent => ({
  event_name: 'Streak_Repair_Countdown_Viewed',
  ...timeLeft(hours, minutes),
});

export const createStreakRepairCountdownPressedEvent = (hours: number, minutes: number): FreemiumEvent => ({
  event_name: 'Streak_Repair_Countdown_Tapped',
  ...timeLeft(hours, minutes),
});
