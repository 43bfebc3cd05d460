import { useOpenDialog } from '~/platform/dialogs';

import { ActionSheetWindow } from './ActionSheetWindow';
import { AlertWindow } from './AlertWindow';

/** Shows the dialogs that are opened with `~/platform/dialogs`, one at a time. */
export function DialogHost() {
  const dialog = useOpenDialog();
  if (!dialog) return null;
  return dialog.kind === 'alert' ? (
    <AlertWindow key={dialog.id} dialog={dialog} />
  ) : (
    <ActionSheetWindow key={dialog.id} dialog={dialog} />
  );
}
