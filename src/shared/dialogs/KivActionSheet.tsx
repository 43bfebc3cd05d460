import { useImperativeHandle, type Ref } from 'react';

import { showActionSheet, type ActionSheetRequest } from '~/platform/dialogs';

export interface ActionSheetHandle {
  show: () => void;
}

interface Props extends ActionSheetRequest {
  ref?: Ref<ActionSheetHandle>;
}

/**
 * An action sheet that a screen renders like any other component, and opens with the `show` function of its
 * ref.
 */
export function KivActionSheet({ ref, ...sheet }: Props) {
  useImperativeHandle(ref, () => ({ show: () => showActionSheet(sheet) }));
  return null;
}
