import type { Currency } from '~/services/rewards/types';

/**
 * Time until something is possible. The app only compares it with 0: 0 or less means that it's possible now.
 * Missing if the time isn't known.
 */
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

/** Titles and descriptions may contain simple HTML. */
export type ContentSchema =
  | { type: 'COLLECTION'; title: string; description?: string; image?: ContentImage }
  | { type: 'QUIZ'; title: string; image?: ContentImage; formId: string };

/** Something to learn: a collection of further contents, or a quiz. */
export interface UserContent {
  id: string;
  versionId: string;
  /** Position among the contents with the same parent. */
  ordinal: number;
  version: number | string;
  access?: ContentAccess;
  progress: ContentProgress;
  schema?: ContentSchema;
  /** Added to the analytics events about this content. */
  analytics: Record<string, unknown>;
}
