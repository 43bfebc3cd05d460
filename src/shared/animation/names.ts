/** The animation models that a screen can play. */
export enum RiveModelNames {
  Lumo = 'lumo',
  CoreLoop = 'core_loop',
}

/** What the character can be asked to do. */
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

/** The character's framings, named like those of a camera. */
export enum LumoArtboardNames {
  Default = 'Artboard',
  WideShot = 'Wide Shot',
  FullShot = 'Full Shot',
  Cowboy = 'Cowboy',
  CloseUpLow = 'Close Up Low',
  CloseUpHigh = 'Close Up High',
}

/** The celebrations around meal scores and rewards. "EdgeGlow" and "BeanJar" are asked for by their plain names. */
export enum CoreLoopArtboardNames {
  StreakFeedback = 'StreakFeedback',
  IngredientFeedback = 'IngredientFeedback',
  MealScoreFeedback = 'MealScoreFeedback',
  MealScoreWave = 'MealScoreWave',
  BeanCounter = 'BeanCounter',
}

/** An artboard of either model. */
export type ArtboardName = `${LumoArtboardNames | CoreLoopArtboardNames}` | 'EdgeGlow' | 'BeanJar';

/** The one state machine of every artboard. */
export const STATE_MACHINE = 'State Machine 1';
