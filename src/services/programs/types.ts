import type { ProgramExpert, ProgramImage } from '~/domain/programs/program-levels';
import type {
  PlaybackDataType,
  ProgramChallengeEntity,
  ProgramChallengeEntityFactor,
  ProgramChallengeType,
  ProgramLevelStatus,
  ProgramStatus,
  ProgramTaskStatus,
  ProgramTaskType,
  UserTaskStatus,
} from '~/domain/programs/program-types';

// Records as the service sends them. `datocms_schema` contains the texts and pictures from the content
// system.

interface OverviewItem {
  title?: string;
  image?: ProgramImage;
  description?: string;
}

export interface ServerProgram {
  id: string;
  /** Doesn't change when the programme gets a new version. */
  internal_id: string;
  version: string;
  name?: string;
  phase?: string;
  levels?: unknown[] | null;
  datocms_schema?: {
    title?: string;
    /** For analytics. */
    name?: string;
    header_thumbnail?: ProgramImage;
    time_estimate?: string;
    locked_description?: string;
    unlocked_description?: string;
    header_video?: { streaming_url?: string; subtitles_url?: string };
    program_topics?: OverviewItem[];
    program_goals?: OverviewItem[];
  };
}

export interface ServerLearnPage {
  type: string;
  title?: string;
  description?: string;
  expert?: ProgramExpert;
  source?: string;
  image?: ProgramImage;
  streaming_url?: string;
  subtitles_url?: string;
}

export interface TaskText {
  title?: string;
  description?: string;
  image?: ProgramImage;
}

export interface ServerUserTask {
  /** Id of the member's copy of the task. */
  id: string;
  status: ProgramTaskStatus;
  progress?: { current: number; target: number };
  user_activities?: { item_id: string; timestamp: string }[];
  task: {
    id: string;
    type: ProgramTaskType;
    name?: string;
    challenge_task_rule?: {
      challenge_type?: ProgramChallengeType;
      interval_count?: number;
      entity_count?: number;
      entity?: ProgramChallengeEntity;
      entity_factor?: ProgramChallengeEntityFactor;
      quantity?: number;
    };
    datocms_schema?: {
      label?: string;
      time_estimate?: string;
      learn?: TaskText & {
        learn_intro?: { title?: string; time_estimate?: string; cta_text?: string; image?: ProgramImage };
        learn_key_takeaways?: { title?: string; description?: string; key_takeaways?: string[] };
        learn_content?: ServerLearnPage[];
      };
      challenge?: TaskText & { cta_text?: string };
      reflect?: TaskText & { form_id?: string };
      result?: TaskText;
    };
  };
}

export interface ServerUserLevel {
  id: string;
  status: ProgramLevelStatus;
  started_at?: string;
  completed_at?: string;
  level: {
    id: string;
    name?: string;
    datocms_schema?: {
      title?: string;
      unlocked_description?: string;
      locked_description?: string;
      completed_description?: string;
      time_estimate?: string;
      playback?: { title?: string; internal_id: PlaybackDataType }[];
    };
  };
  tasks?: ServerUserTask[];
}

/** A member's progress in a programme. */
export interface ServerUserProgram {
  id: string;
  status: ProgramStatus;
  created_at: string | null;
  completed_at?: string | null;
  program: ServerProgram;
  levels?: ServerUserLevel[] | null;
}

/**
 * An action of the member: they have finished or skipped a task, or done something that a challenge may
 * count.
 */
export type UserProgramChange =
  | { user_task: { user_task_id: string; status: UserTaskStatus } }
  | { user_task_completion: { user_task_id: string; item_id: string; timestamp: string } };
