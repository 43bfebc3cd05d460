import { useFocusEffect } from '@react-navigation/native';
import type { ViewToken } from '@shopify/flash-list';
import { useCallback, useRef, useState } from 'react';

import { useMarkNotificationsAsSeenMutation } from '~/services/social-gateway/participant-endpoints';
import type { CommunityNotification } from '~/services/social-gateway/types';
import { useAppNavigation } from '~/utils/navigation';

const READING_MS = 1500;
const GATHER_MS = 500;

const viewabilityConfig = { itemVisiblePercentThreshold: 100, minimumViewTime: READING_MS };

/**
 * Marks notifications as seen once they have been completely visible for a while. If the member leaves before
 * that, they stay new.
 */
export function useSeenMarking() {
  const { isFocused } = useAppNavigation();
  const [markAsSeen] = useMarkNotificationsAsSeenMutation();
  const [sent] = useState(() => new Set<string>());
  const inView = useRef<string[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const markSoon = useCallback(() => {
    const ids = inView.current.filter((id) => !sent.has(id));
    // The list also reports visible items while another screen covers it.
    if (ids.length === 0 || !isFocused()) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      for (const id of ids) sent.add(id);
      void markAsSeen({ body: ids });
    }, GATHER_MS);
  }, [isFocused, markAsSeen, sent]);

  useFocusEffect(
    useCallback(() => {
      // When the member returns, the list doesn't report the items that were already visible before.
      markSoon();
      return () => clearTimeout(timer.current);
    }, [markSoon]),
  );

  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<CommunityNotification>[] }) => {
      inView.current = viewableItems.map(({ item }) => item.id);
      markSoon();
    },
    [markSoon],
  );
  return { viewabilityConfig, onViewableItemsChanged };
}
