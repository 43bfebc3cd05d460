import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import type { UserContent } from '~/services/learning-journey/types';

type LearningContentEvent =
  | 'LearningContent_Collection_Tapped'
  | 'LearningContent_Purchase_Requested'
  | 'LearningContent_Quiz_Started'
  | 'LearningContent_Quiz_Completed';

/** The service adds properties of its own to the events of each content. */
export const createLearningContentEvent = (
  event_name: LearningContentEvent,
  { id, versionId, analytics }: UserContent,
): FreemiumEvent => ({ content_id: id, content_version_id: versionId, ...analytics, event_name });
