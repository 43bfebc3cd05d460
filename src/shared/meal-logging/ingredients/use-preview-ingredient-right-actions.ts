import { useEffect, useRef } from 'react';

import type { SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';
import {
  didSeeIngredientRightActions,
  selectHasSeenIngredientRightActions,
} from '~/store/slices/has-seen-ui';
import { useAppDispatch, useAppSelector } from '~/store/store';

const STEP_MS = 2000;

/**
 * Opens and closes a row to show its actions, once per visit. Stops after a few visits, or when the member
 * has used an action.
 */
export function usePreviewIngredientRightActions(row: SwipeableRowHandle | null) {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(selectHasSeenIngredientRightActions);
  const wasStarted = useRef(false);
  useEffect(() => {
    if (isKnown || wasStarted.current || !row) return;
    wasStarted.current = true;
    const timers = [setTimeout(() => row.openRight(), STEP_MS), setTimeout(() => row.close(), 2 * STEP_MS)];
    dispatch(didSeeIngredientRightActions());
    return () => timers.forEach(clearTimeout);
  }, [dispatch, isKnown, row]);
}
