import { sentryService } from '~/platform/crash-reports/sentry-service';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';

import { getContentTrackingEnvironment, saveContentTracking, type ContentTrackingRecord } from './endpoints';

type ContentInteraction =
  | {
      type: 'companion-content-tapped' | 'companion-content-viewed';
      content_id: string;
      content_type?: string;
    }
  | { type: 'lesson_completed'; lesson: string };

type Interaction = Pick<ContentTrackingRecord, 'content_id' | 'content_type' | 'interaction_type'>;

function readInteraction(event: ContentInteraction): Interaction | undefined {
  if (event.type === 'lesson_completed') {
    return { content_id: event.lesson, content_type: 'STRUCTURED_CONTENT', interaction_type: 'COMPLETED' };
  }
  const { type, content_id, content_type } = event;
  const interaction_type = type === 'companion-content-tapped' ? 'TAPPED' : 'VIEWED';
  return content_type ? { content_id, content_type, interaction_type } : undefined;
}

/**
 * Reports that the member has used a lesson or a card. Never rejects, so callers don't have to wait for it.
 */
export async function trackUserContentInteraction(
  dispatch: Parameters<typeof dispatchMutation>[0],
  event: ContentInteraction,
): Promise<void> {
  const interaction = readInteraction(event);
  if (!interaction) return;
  const record = {
    ...interaction,
    source: 'app',
    environment: getContentTrackingEnvironment(),
    payload: {},
  } as const;
  try {
    await dispatchMutation(dispatch, saveContentTracking.initiate(record));
  } catch (cause) {
    sentryService.captureException({ title: 'UserContentTrackerService Error', cause });
  }
}
