import type {
  PlaybackDataType,
  ProgramChallengeEntity,
  ProgramChallengeEntityFactor,
  ProgramChallengeType,
  ProgramLearnContentType,
  ProgramLevelStatus,
  ProgramTaskStatus,
  ProgramTaskType,
} from './program-types';

export interface ProgramImage {
  src?: string;
  alt?: string | null;
}

export interface ProgramExpert {
  name?: string;
  title?: string;
  /** The first one is the portrait. */
  images?: ProgramImage[];
}

type LearnType = typeof ProgramLearnContentType;

export type ProgramLearnContent =
  | {
      type: LearnType['QUOTE'];
      title?: string;
      description?: string;
      expert?: ProgramExpert;
      source?: string;
    }
  | {
      type: LearnType['IMAGE_CONTENT'] | LearnType['CONTENT_IMAGE'];
      title?: string;
      description?: string;
      image?: ProgramImage;
      source?: string;
    }
  | { type: LearnType['VIDEO']; title?: string; streamingUrl?: string; subtitlesUrl?: string };

interface ProgramTaskBase {
  userTaskId: string;
  taskId: string;
  taskAnalyticsName?: string;
  status: ProgramTaskStatus;
  label?: string;
  timeEstimate?: string;
  title?: string;
  description?: string;
  image?: ProgramImage;
}

type TaskType = typeof ProgramTaskType;

export interface ProgramLearnTask extends ProgramTaskBase {
  taskType: TaskType['LEARN'];
  learnIntro: { title?: string; timeEstimate?: string; ctaText?: string; image?: ProgramImage };
  learnKeyTakeaways: { title?: string; description?: string; keyTakeaways?: string[] };
  learnContent?: ProgramLearnContent[];
}

export interface ProgramChallengeTask extends ProgramTaskBase {
  taskType: TaskType['CHALLENGE'];
  progress?: { current: number; target: number };
  ctaText?: string;
  challengeType?: ProgramChallengeType;
  challengeInterval?: number;
  entityCount?: number;
  entity?: ProgramChallengeEntity;
  entityFactor?: ProgramChallengeEntityFactor;
  quantity?: number;
  /** Items that have counted so far. `timestamp` is a time or a local date. */
  userTaskActivities?: { item_id: string; timestamp: string }[];
}

export interface ProgramReflectTask extends ProgramTaskBase {
  taskType: TaskType['REFLECT'];
  formId?: string;
}

export interface ProgramResultTask extends ProgramTaskBase {
  taskType: TaskType['RESULT'];
}

export type ProgramTask = ProgramLearnTask | ProgramChallengeTask | ProgramReflectTask | ProgramResultTask;

export interface ProgramLevel {
  userLevelId: string;
  levelId: string;
  status: ProgramLevelStatus;
  name?: string;
  /** May contain HTML, unlike `name`. */
  title?: string;
  unlockedDescription?: string;
  lockedDescription?: string;
  completedDescription?: string;
  timeEstimate?: string;
  tasks: ProgramTask[];
  startedAt?: string;
  completedAt?: string;
  playback?: { title: string; internalId: PlaybackDataType }[];
}
