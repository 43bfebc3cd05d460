import { createWatchedValue } from '~/platform/watched-value/watched-value';

// Questions and notes over everything else. We draw them ourselves: browsers have none with buttons of their own,
// and phones have no more than three buttons and no field.

export interface DialogButton {
  text: string;
  onPress?: () => void;
  /** Something is lost by it. */
  isDestructive?: boolean;
}

interface DialogBase {
  title?: string;
  buttons: readonly DialogButton[];
  /** Whether a tap outside and the back button close it, as if nothing had been asked. */
  isCancelable: boolean;
  /** Called when one of them did. */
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
  /** Positions among the buttons. */
  destructiveButtonIndex?: number;
  cancelButtonIndex?: number;
  /** The colour of all other buttons. */
  tintColor?: string;
}

export type Dialog = (Alert | ActionSheet) & { id: number };

let lastId = 0;
const waiting = createWatchedValue<readonly Dialog[]>([]);

function show(dialog: Alert | ActionSheet) {
  lastId += 1;
  waiting.set([...waiting.get(), { ...dialog, id: lastId }]);
}

type AlertRequest = Pick<Alert, 'title' | 'message' | 'field'> &
  Partial<Pick<Alert, 'buttons' | 'isCancelable'>>;

/** Shows a note or a question, after those that are still open. Each button closes it. */
export function showAlert({ buttons = [{ text: 'OK' }], isCancelable = true, ...alert }: AlertRequest) {
  show({ ...alert, kind: 'alert', buttons, isCancelable });
}

/** Asks for a text; calls back with it when the member submits one, also an empty one. */
export function promptForText(title: string, onSubmit: (text: string) => void, initialText = '') {
  showAlert({ title, buttons: [{ text: 'Cancel' }], field: { initialText, onSubmit } });
}

export interface ActionSheetRequest extends Pick<
  ActionSheet,
  'title' | 'destructiveButtonIndex' | 'cancelButtonIndex' | 'tintColor' | 'onLeave'
> {
  options: readonly string[];
  /** Not called when the member leaves the sheet without a choice. */
  onPress: (index: number) => void;
}

/** Lets the member choose one of several things to do, from the bottom of the screen. */
export function showActionSheet({ options, onPress, ...sheet }: ActionSheetRequest) {
  const buttons = options.map((text, index) => ({ text, onPress: () => onPress(index) }));
  show({ ...sheet, kind: 'action-sheet', buttons, isCancelable: true });
}

export const useOpenDialog = (): Dialog | undefined => waiting.useValue()[0];

export function closeDialog(id: number) {
  waiting.set(waiting.get().filter((dialog) => dialog.id !== id));
}

export const closeAllDialogs = () => waiting.set([]);
