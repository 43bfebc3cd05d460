import type { Food } from '~/domain/meal/food';

/** The methods by which a sample of the gut microbiome can be scored. */
export const ScoringMethodology = { metaphlan3: 'METAPHLAN3', metaphlan4: 'METAPHLAN4' } as const;
export type ScoringMethodology = (typeof ScoringMethodology)[keyof typeof ScoringMethodology];

export interface GutBacterium {
  /** Identifies the bacterium in all test cycles. */
  sgb_name: string;
  friendly_name: string;
  /** The scientific name. */
  chosen_name: string;
  /** In percent. */
  abundance_raw: number;
  /** From 0 to 1. */
  abundance_normalised: number;
  abundance_log_adjusted: number;
  /** True if it was found in this sample. */
  discovered: boolean;
  /** True if it was found for the first time. */
  newly_discovered: boolean;
}

export interface ResultScore {
  /** From 0 to 100. */
  score: number;
  results_shipped_at: string;
}

export interface MicrobiomeResult {
  score?: ResultScore;
  good_gut_bugs: GutBacterium[];
  bad_gut_bugs: GutBacterium[];
  boosters: { food_id: string }[];
  suppressors: { food_id: string }[];
}

/** The results of one test or retest. They arrive one after the other. */
export interface TestResult {
  /** 1 for the first test, 2 for the first retest and so on. */
  testing_cycle: number;
  /** Id of the test configuration of this cycle. */
  test_config_id?: string | null;
  tested_at: string;
  results: {
    glucose?: ResultScore | null;
    /** Blood fat. */
    tag?: ResultScore | null;
    microbiome?: MicrobiomeResult | null;
  };
}

export interface TestingHistory {
  /** The oldest cycle first. */
  test_results: TestResult[];
}

export interface GutBoostersAndSuppressors {
  /** Both lists contain the member's own scores, and begin with the best. */
  gut_boosters: Food[];
  gut_suppressors: Food[];
}
