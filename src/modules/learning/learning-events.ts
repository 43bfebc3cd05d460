import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import type { UserContent } from '~/services/learning-journey/types';

type LearningContentEvent =
  | 'LearningContent_Collection_Tapped'
  | 'LearningContent_Purchase_Requested'
  | 'LearningContent_Quiz_Started'
  | 'LearningContent_Quiz_Completed';

/** Creates an event about this content. Includes the properties that the backend has set for its events. */
export const createLearningContentEvent = (
  event_name: LearningContentEvent,
  { id, versionId, analytics }: UserContent,
): FreemiumEvent => ({ content_id: id, content_version_id: versionId, ...analytics, event_name });
