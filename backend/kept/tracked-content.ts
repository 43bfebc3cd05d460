import { collection } from './collection.ts';

/** A lesson that the member finished, or a card that they saw or tapped. */
export interface TrackedContent {
  id: string;
  username: string;
  contentId: string;
  contentType: string;
  interaction: 'TAPPED' | 'VIEWED' | 'COMPLETED';
  at: string;
}

export const trackedContent = collection<TrackedContent>('tracked_content', ['username']);
