/** The member's status in a programme: a course of levels, each a list of tasks. */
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

/** What the member may turn a task into. */
export const UserTaskStatus = { COMPLETED: 'COMPLETED', SKIPPED: 'SKIPPED' } as const;
export type UserTaskStatus = (typeof UserTaskStatus)[keyof typeof UserTaskStatus];

export const ProgramTaskType = {
  LEARN: 'LEARN',
  CHALLENGE: 'CHALLENGE',
  REFLECT: 'REFLECT',
  RESULT: 'RESULT',
} as const;
export type ProgramTaskType = (typeof ProgramTaskType)[keyof typeof ProgramTaskType];

/** The pages of a lesson: text above its image, text below it, an expert's words, a video. */
export const ProgramLearnContentType = {
  CONTENT_IMAGE: 'CONTENT_IMAGE',
  IMAGE_CONTENT: 'IMAGE_CONTENT',
  QUOTE: 'QUOTE',
  VIDEO: 'VIDEO',
} as const;
export type ProgramLearnContentType = (typeof ProgramLearnContentType)[keyof typeof ProgramLearnContentType];

/** What a challenge asks for: to log something, to save it as a favourite, to scan its barcode. */
export const ProgramChallengeType = { LOG: 'LOG', SAVE: 'SAVE', SCAN: 'SCAN' } as const;
export type ProgramChallengeType = (typeof ProgramChallengeType)[keyof typeof ProgramChallengeType];

export const ProgramChallengeEntity = { RECIPE: 'RECIPE', FOOD: 'FOOD', MEAL: 'MEAL' } as const;
export type ProgramChallengeEntity = (typeof ProgramChallengeEntity)[keyof typeof ProgramChallengeEntity];

/** What the logged item must have to count. */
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

/** The member's answers that a level plays back to them. */
export const PlaybackDataType = {
  DietScore: 'DIET_SCORE',
  Energy: 'ENERGY',
  Hunger: 'HUNGER',
  Mood: 'MOOD',
  Sleep: 'SLEEP',
} as const;
export type PlaybackDataType = (typeof PlaybackDataType)[keyof typeof PlaybackDataType];
