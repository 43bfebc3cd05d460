import type { ConfirmableQuantityModalState } from '~/store/slices/confirmable-quantity-modal';
import { useAppSelector } from '~/store/store';

const ITEM_GONE = Symbol('item gone');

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
    ({ confirmableQuantityModal: item }) => (item.confirmable ? select(item) : ITEM_GONE),
    (held, now) => held === now || now === ITEM_GONE,
  );
  return part === ITEM_GONE ? undefined : part;
}
