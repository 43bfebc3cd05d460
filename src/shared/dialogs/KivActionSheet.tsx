import { useImperativeHandle, type Ref } from 'react';

import { showActionSheet, type ActionSheetRequest } from '~/platform/dialogs';

export interface ActionSheetHandle {
  show: () => void;
}

interface Props extends ActionSheetRequest {
  ref?: Ref<ActionSheetHandle>;
}

/** An action sheet that a screen describes where it stands, and shows by its handle. */
export function KivActionSheet({ ref, ...sheet }: Props) {
  useImperativeHandle(ref, () => ({ show: () => showActionSheet(sheet) }));
  return null;
}
