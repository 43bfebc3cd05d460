import { SwipeableRow, type SwipeableAction } from 'design-system/blocks/lists/SwipeableRow';
import type { ReactNode } from 'react';

import { didUseIngredientRightActions } from '~/store/slices/has-seen-ui';
import { useAppDispatch } from '~/store/store';
import { t } from '~/translations/i18n';

interface Props {
  onRemove: () => void;
  onSwap?: () => void;
  onDetails?: () => void;
  children: ReactNode;
}

/** A row of a meal or a recipe: a swipe to the left uncovers what can be done with it. */
export function SwipeableIngredient({ onRemove, onSwap, onDetails, children }: Props) {
  const dispatch = useAppDispatch();
  const use = (run: () => void) => () => {
    dispatch(didUseIngredientRightActions());
    run();
  };
  const actions: SwipeableAction[] = [
    { icon: 'Bin', accessibilityLabel: t('recipe-details.ingredient-delete-action'), onPress: use(onRemove) },
  ];
  if (onSwap)
    actions.push({
      icon: 'Swap',
      accessibilityLabel: t('recipe-details.ingredient-swap-action'),
      onPress: use(onSwap),
    });
  if (onDetails)
    actions.push({
      icon: 'Info',
      accessibilityLabel: t('recipe-details.ingredient-details-action'),
      onPress: use(onDetails),
    });
  return <SwipeableRow actions={actions}>{children}</SwipeableRow>;
}
