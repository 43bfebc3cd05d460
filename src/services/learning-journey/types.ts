import type { Currency } from '~/services/rewards/types';

/** Zero or less: the moment is reached. Missing: nobody knows when it will be. */
type TimeLeft = number | undefined;

export type ContentAccess =
  | { method: 'FREE'; unlockedIn?: TimeLeft }
  | {
      method: 'PURCHASE';
      unlockedIn?: TimeLeft;
      purchasableIn?: TimeLeft;
      price: number;
      currency: Currency;
    };

export interface ContentProgress {
  status: 'NOT_STARTED' | 'IN_PROGRESS' | 'COMPLETED';
  total: number;
  completed: number;
}

interface ContentImage {
  src: string;
  alt?: string;
}

/** Titles and descriptions may hold simple HTML. */
export type ContentSchema =
  | { type: 'COLLECTION'; title: string; description?: string; image?: ContentImage }
  | { type: 'QUIZ'; title: string; image?: ContentImage; formId: string };

/** Something to learn: a collection of further contents, or a quiz. */
export interface UserContent {
  id: string;
  versionId: string;
  /** Its place among its siblings. */
  ordinal: number;
  version: number | string;
  access?: ContentAccess;
  progress: ContentProgress;
  schema?: ContentSchema;
  /** Properties that its events carry. */
  analytics: Record<string, unknown>;
}
