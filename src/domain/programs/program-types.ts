/** The member's status in a programme. A programme has several levels, and each level has a list of tasks. */
export const ProgramStatus = {
  QUIT: 'QUIT',
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
} as const;
export type ProgramStatus = (typeof ProgramStatus)[keyof typeof ProgramStatus];

export const ProgramLevelStatus = {
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
} as const;
export type ProgramLevelStatus = (typeof ProgramLevelStatus)[keyof typeof ProgramLevelStatus];

export const ProgramTaskStatus = {
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
  SKIPPED: 'SKIPPED',
} as const;
export type ProgramTaskStatus = (typeof ProgramTaskStatus)[keyof typeof ProgramTaskStatus];

/** The statuses that the member can give to a task. */
export const UserTaskStatus = { COMPLETED: 'COMPLETED', SKIPPED: 'SKIPPED' } as const;
export type UserTaskStatus = (typeof UserTaskStatus)[keyof typeof UserTaskStatus];

export const ProgramTaskType = {
  LEARN: 'LEARN',
  CHALLENGE: 'CHALLENGE',
  REFLECT: 'REFLECT',
  RESULT: 'RESULT',
} as const;
export type ProgramTaskType = (typeof ProgramTaskType)[keyof typeof ProgramTaskType];

/**
 * Types of pages in a lesson: text above an image, text below an image, a quote from an expert, or a video.
 */
export const ProgramLearnContentType = {
  CONTENT_IMAGE: 'CONTENT_IMAGE',
  IMAGE_CONTENT: 'IMAGE_CONTENT',
  QUOTE: 'QUOTE',
  VIDEO: 'VIDEO',
} as const;
export type ProgramLearnContentType = (typeof ProgramLearnContentType)[keyof typeof ProgramLearnContentType];

/** The tasks of challenges: log something, save it as a favourite, or scan its barcode. */
export const ProgramChallengeType = { LOG: 'LOG', SAVE: 'SAVE', SCAN: 'SCAN' } as const;
export type ProgramChallengeType = (typeof ProgramChallengeType)[keyof typeof ProgramChallengeType];

export const ProgramChallengeEntity = { RECIPE: 'RECIPE', FOOD: 'FOOD', MEAL: 'MEAL' } as const;
export type ProgramChallengeEntity = (typeof ProgramChallengeEntity)[keyof typeof ProgramChallengeEntity];

/** The property that an item needs to count for the challenge. */
export const ProgramChallengeEntityFactor = {
  GUT_BOOSTER: 'GUT_BOOSTER',
  PLANT: 'PLANT',
  FERMENTED: 'FERMENTED',
  FIBRE: 'FIBRE',
  SCORE: 'SCORE',
  KIV_MEAL_BOOSTERS_CURATED_LIST: 'KIV_MEAL_BOOSTERS_CURATED_LIST',
  KIV_ESSENTIALS_CURATED_LIST: 'KIV_ESSENTIALS_CURATED_LIST',
} as const;
export type ProgramChallengeEntityFactor =
  (typeof ProgramChallengeEntityFactor)[keyof typeof ProgramChallengeEntityFactor];

/** Measures for which a level can show how they have changed since it began. */
export const PlaybackDataType = {
  DietScore: 'DIET_SCORE',
  Energy: 'ENERGY',
  Hunger: 'HUNGER',
  Mood: 'MOOD',
  Sleep: 'SLEEP',
} as const;
export type PlaybackDataType = (typeof PlaybackDataType)[keyof typeof PlaybackDataType];
