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

/** A weekly check-in: the review of one week, and the goals for the next. */
export interface Checkin {
  currentCheckinId: string;
  /** First and last local date of the reviewed week. */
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
  /** In the unit that is shown, with percentages from 0 to 100. `end` already belongs to the next band. */
  start: number;
  end: number;
  type: AdviceBandType;
}

export interface AdviceInsightBreakdown {
  unit: 'GRAMS' | 'QUANTITY' | 'PERCENTAGE' | 'HOURS';
  /** Percentages are from 0 to 1 here. */
  actual_value: number;
  /** In ascending order. */
  bands: AdviceBand[];
}

export interface AdviceDailyValue {
  /** A local date. */
  date: string;
  value: number;
  type?: AdviceBandType | null;
  /** Times of the first and the last meal, in hours since midnight. */
  start?: number;
  end?: number;
}

export interface AdviceFoodSource {
  food_id: string;
  /** Percentage of all calories that this food adds to the value. */
  impact_contribution: number;
}

export interface AdviceArticle {
  title: string;
  image: string;
  intercom_id: string;
}

/** The member's result for one aspect of their diet, with advice. */
export interface Advice {
  /** For example "FIBRE". The service may send types that the app doesn't know. */
  type: string;
  status: string;
  insight_breakdown: AdviceInsightBreakdown;
  daily_breakdown: AdviceDailyValue[];
  sources: AdviceFoodSource[];
  articles: AdviceArticle[];
  /** Id of the record in the content system that contains the action points. */
  advice_recommendations_id: string;
  plenta_day_count?: number;
}
