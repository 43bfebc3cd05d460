import type { ConfirmableQuantityModalState } from '~/store/slices/confirmable-quantity-modal';
import { useAppSelector } from '~/store/store';

const DEALT_WITH = Symbol('dealt with');

/**
 * A part of the item that waits; once the item was dealt with, as it was: the sheet still shows it on its way out.
 * Whoever takes no more than it shows isn't drawn anew with each key in the amount field.
 */
export function useItemInSheet<Part>(
  select: (item: ConfirmableQuantityModalState) => Part,
): Part | undefined {
  const part = useAppSelector(
    ({ confirmableQuantityModal: item }) => (item.confirmable ? select(item) : DEALT_WITH),
    (held, now) => held === now || now === DEALT_WITH,
  );
  return part === DEALT_WITH ? undefined : part;
}
