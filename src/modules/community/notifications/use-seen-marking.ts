import { useFocusEffect } from '@react-navigation/native';
import type { ViewToken } from '@shopify/flash-list';
import { useCallback, useRef, useState } from 'react';

import { useMarkNotificationsAsSeenMutation } from '~/services/social-gateway/participant-endpoints';
import type { CommunityNotification } from '~/services/social-gateway/types';

const READING_MS = 1500;
const GATHER_MS = 500;

const viewabilityConfig = { itemVisiblePercentThreshold: 100, minimumViewTime: READING_MS };

/** Marks notifications that stood in full view for a while, unless the member leaves right after. */
export function useSeenMarking() {
  const [markAsSeen] = useMarkNotificationsAsSeenMutation();
  const [sent] = useState(() => new Set<string>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useFocusEffect(useCallback(() => () => clearTimeout(timer.current), []));

  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<CommunityNotification>[] }) => {
      const ids = viewableItems.map(({ item }) => item.id).filter((id) => !sent.has(id));
      if (ids.length === 0) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        for (const id of ids) sent.add(id);
        void markAsSeen({ body: ids });
      }, GATHER_MS);
    },
    [markAsSeen, sent],
  );
  return { viewabilityConfig, onViewableItemsChanged };
}
