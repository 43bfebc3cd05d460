import { useRef } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { share } from '~/platform/share';
import type { ShareContent } from '~/platform/share/types';
import { useMessage } from '~/shared/messages/use-message';

interface SharedItem {
  content: ShareContent;
  /** Properties of the item, for analytics. */
  facts: { item_type: 'meal' | 'recipe' } & Record<string, string | undefined>;
  errorText: string;
  onFailure?: (cause: unknown) => void;
}

/** Returns a function that shares a link. Further calls do nothing until the first one has ended. */
export function useShareItem() {
  const { showToast } = useMessage();
  const isSharing = useRef(false);

  return async ({ content, facts, errorText, onFailure }: SharedItem) => {
    if (isSharing.current) return;
    isSharing.current = true;
    try {
      const { isShared, target } = await share(content);
      if (isShared) analyticsService.track({ type: 'item_shared', ...facts, activityType: target });
    } catch (cause) {
      onFailure?.(cause);
      showToast(errorText);
    } finally {
      isSharing.current = false;
    }
  };
}
