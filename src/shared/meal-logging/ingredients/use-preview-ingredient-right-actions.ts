import { useEffect, useRef } from 'react';

import type { SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';
import {
  didSeeIngredientRightActions,
  selectHasSeenIngredientRightActions,
} from '~/store/slices/has-seen-ui';
import { useAppDispatch, useAppSelector } from '~/store/store';

const STEP_MS = 2000;

/** Lets a row open and close by itself once a visit, until the member knows that it can. */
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
