import { createWatchedValue } from '~/platform/watched-value/watched-value';

// Alerts and action sheets, which the app draws itself. Browsers' own alerts have no custom buttons. Those of
// phones have three buttons at most, and no text field.

export interface DialogButton {
  text: string;
  onPress?: () => void;
  /** Whether the member loses something by this action. */
  isDestructive?: boolean;
}

interface DialogBase {
  title?: string;
  buttons: readonly DialogButton[];
  /** Whether a tap outside or the back button closes the dialog, without calling any button's `onPress`. */
  isCancelable: boolean;
  /** Called when the member closes the dialog by a tap outside or the back button. */
  onLeave?: () => void;
}

export interface Alert extends DialogBase {
  kind: 'alert';
  title: string;
  message?: string;
  field?: { initialText: string; onSubmit: (text: string) => void };
}

export interface ActionSheet extends DialogBase {
  kind: 'action-sheet';
  /** This and `cancelButtonIndex` are indexes in `buttons`. */
  destructiveButtonIndex?: number;
  cancelButtonIndex?: number;
  /** Text colour of all buttons except the destructive one. */
  tintColor?: string;
}

export type Dialog = (Alert | ActionSheet) & { id: number };

let lastId = 0;
const waiting = createWatchedValue<readonly Dialog[]>([]);

function show(dialog: Alert | ActionSheet) {
  lastId += 1;
  waiting.set([...waiting.get(), { ...dialog, id: lastId }]);
  return lastId;
}

type AlertRequest = Pick<Alert, 'title' | 'message' | 'field'> &
  Partial<Pick<Alert, 'buttons' | 'isCancelable'>>;

/**
 * Shows a message or a question, once all earlier dialogs are closed. Every button closes it. Returns the id for
 * `closeDialog`.
 */
export function showAlert({ buttons = [{ text: 'OK' }], isCancelable = true, ...alert }: AlertRequest) {
  return show({ ...alert, kind: 'alert', buttons, isCancelable });
}

/** Asks for a text. Calls `onSubmit` when the member submits it, even if it is empty. */
export function promptForText(title: string, onSubmit: (text: string) => void, initialText = '') {
  showAlert({ title, buttons: [{ text: 'Cancel' }], field: { initialText, onSubmit } });
}

export interface ActionSheetRequest extends Pick<
  ActionSheet,
  'title' | 'destructiveButtonIndex' | 'cancelButtonIndex' | 'tintColor' | 'onLeave'
> {
  options: readonly string[];
  /**
   * Called with the index of the pressed option. Not called if the member closes the sheet by a tap outside
   * or the back button.
   */
  onPress: (index: number) => void;
}

/** Shows a list of options at the bottom of the screen. */
export function showActionSheet({ options, onPress, ...sheet }: ActionSheetRequest) {
  const buttons = options.map((text, index) => ({ text, onPress: () => onPress(index) }));
  show({ ...sheet, kind: 'action-sheet', buttons, isCancelable: true });
}

export const useOpenDialog = (): Dialog | undefined => waiting.useValue()[0];

export function closeDialog(id: number) {
  waiting.set(waiting.get().filter((dialog) => dialog.id !== id));
}

export const closeAllDialogs = () => waiting.set([]);
