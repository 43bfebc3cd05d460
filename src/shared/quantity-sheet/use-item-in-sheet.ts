import type { ConfirmableQuantityModalState } from '~/store/slices/confirmable-quantity-modal';
import { useAppSelector } from '~/store/store';

const DEALT_WITH = Symbol('dealt with');

/**
 * Returns a part of the item in the sheet. After the item was confirmed or dismissed, returns the last value,
 * because the sheet is still visible while it closes.
 *
 * Select only what you show. Otherwise, the component re-renders with each key in the amount field.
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
