import { useImperativeHandle, useRef, type ComponentProps } from 'react';

import type { SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';
import { didUseIngredientRightActions } from '~/store/slices/has-seen-ui';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

import { SwipeableItem, type ItemAction } from './SwipeableItem';

interface Props extends Omit<ComponentProps<typeof SwipeableItem>, 'actions'> {
  onRemove: () => void;
  onSwap?: () => void;
  onDetails?: () => void;
}

/**
 * A row for a food or a dish, with actions that a swipe uncovers. Once the member has used one, the app no
 * longer demonstrates the swipe.
 */
export function SwipeableIngredient({ ref, onRemove, onSwap, onDetails, ...row }: Props) {
  const dispatch = useAppDispatch();
  const handle = useRef<SwipeableRowHandle>(null);
  useImperativeHandle(ref, () => handle.current!, []);

  const action = (icon: ItemAction['icon'], text: string, run: () => void): ItemAction => ({
    icon,
    text,
    onPress() {
      dispatch(didUseIngredientRightActions());
      handle.current?.close();
      run();
    },
  });
  const actions = [
    action('Bin', t('recipe-details.ingredient-delete-action'), onRemove),
    ...(onSwap ? [action('Swap', t('recipe-details.ingredient-swap-action'), onSwap)] : []),
    ...(onDetails ? [action('Info', t('recipe-details.ingredient-details-action'), onDetails)] : []),
  ];
  return <SwipeableItem {...row} ref={handle} actions={actions} />;
}
