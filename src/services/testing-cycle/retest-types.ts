/** The types of retest kits, grouped by the samples that they are for. */
export const RETEST_TYPES_WITH_STOOL_SAMPLE = ['GUT_RETEST_KIT', 'EFFICACY_GUT_RETEST_KIT'] as const;
export const RETEST_TYPES_WITH_RESEARCH_BLOOD_SAMPLE = [
  'EFFICACY_GUT_RETEST_KIT',
  'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY',
] as const;
export const RETESTS_TYPES = [
  'GUT_RETEST_KIT',
  'EFFICACY_GUT_RETEST_KIT',
  'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY',
] as const;
