export interface CheckinSuggestion {
  id: string;
  title: string;
  description: string;
}

export interface PreviousSuggestion extends CheckinSuggestion {
  completed?: boolean;
}

export interface CurrentSuggestion extends CheckinSuggestion {
  commitment?: 'COMMITTED' | 'REJECTED';
}

/** The look back at one week and what the member sets out to do in the next. */
export interface Checkin {
  currentCheckinId: string;
  /** Local dates: the week under review. */
  previousFrom: string;
  previousTo: string;
  previousTargetScore?: number | null;
  previousCommittedSuggestions?: PreviousSuggestion[];
  currentSuggestions?: CurrentSuggestion[];
  checkinsCompletedCount?: number;
  completed: boolean;
}

export type AdviceBandType = 'BAD' | 'POOR' | 'GOOD' | 'EXCELLENT';

export interface AdviceBand {
  /** In the unit that is shown; the end belongs to the next band. */
  start: number;
  end: number;
  type: AdviceBandType;
}

export interface AdviceInsightBreakdown {
  unit: 'GRAMS' | 'QUANTITY' | 'PERCENTAGE' | 'HOURS';
  /** A percentage comes as a part of 1. */
  actual_value: number;
  /** Ascending. */
  bands: AdviceBand[];
}

export interface AdviceDailyValue {
  /** A local date. */
  date: string;
  value: number;
  type?: AdviceBandType | null;
  /** Hours of the day, of the first and the last meal. */
  start?: number;
  end?: number;
}

export interface AdviceFoodSource {
  food_id: string;
  /** Percent of all energy. */
  impact_contribution: number;
}

export interface AdviceArticle {
  title: string;
  image: string;
  intercom_id: string;
}

/** How the member did in one respect in a week, and what would help. */
export interface Advice {
  /** As in "FIBRE"; the service may know more of them than the app. */
  type: string;
  status: string;
  insight_breakdown: AdviceInsightBreakdown;
  daily_breakdown: AdviceDailyValue[];
  sources: AdviceFoodSource[];
  articles: AdviceArticle[];
  /** The record with the action points in the content system. */
  advice_recommendations_id: string;
  plenta_day_count?: number;
}
