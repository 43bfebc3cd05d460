/** The animation models that a screen can play. */
export enum RiveModelNames {
  Lumo = 'lumo',
  CoreLoop = 'core_loop',
}

/** Inputs that start Lumo's clips. */
export enum LumoInputs {
  PlayHappyspin = 'playHappyspin',
  PlayJump = 'playJump',
  EndSleep = 'endSleep',
  StartSleep = 'startSleep',
  StartPointTap = 'startPointTap',
  EndFootTap = 'endFootTap',
  StartFootTap = 'startFootTap',
  PlayWave = 'playWave',
  StartHeadScratch = 'startHeadScratch',
  EndHeadScratch = 'endHeadScratch',
  PlayGuiltyPleasure = 'playGuiltyPleasure',
  PlaySmallSmile = 'playSmallSmile',
  PlayBigSmile = 'playBigSmile',
  PlayDropIn = 'playDropIn',
  Idle = 'idle',
}

/** Artboards that show Lumo from different distances, named like camera shots. */
export enum LumoArtboardNames {
  Default = 'Artboard',
  WideShot = 'Wide Shot',
  FullShot = 'Full Shot',
  Cowboy = 'Cowboy',
  CloseUpLow = 'Close Up Low',
  CloseUpHigh = 'Close Up High',
}

/**
 * Artboards of the celebrations for meal scores and rewards. `EdgeGlow` and `BeanJar` aren't in this enum:
 * pass them as strings.
 */
export enum CoreLoopArtboardNames {
  StreakFeedback = 'StreakFeedback',
  IngredientFeedback = 'IngredientFeedback',
  MealScoreFeedback = 'MealScoreFeedback',
  MealScoreWave = 'MealScoreWave',
  BeanCounter = 'BeanCounter',
}

/** An artboard of either model. */
export type ArtboardName = `${LumoArtboardNames | CoreLoopArtboardNames}` | 'EdgeGlow' | 'BeanJar';

/** Name of the state machine, which is the same for every artboard. */
export const STATE_MACHINE = 'State Machine 1';
