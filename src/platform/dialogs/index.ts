import { useSyncExternalStore } from 'react';

// Questions and notes over everything else. We draw them ourselves: browsers have none with buttons of their own,
// and phones have no more than three buttons and no field.

export interface DialogButton {
  text: string;
  onPress?: () => void;
}

export interface Dialog {
  id: number;
  title: string;
  message?: string;
  buttons: readonly DialogButton[];
  /** Whether a tap outside and the back button close it, as if nothing had been asked. */
  isCancelable: boolean;
  field?: { initialText: string; onSubmit: (text: string) => void };
}

let lastId = 0;
let waiting: readonly Dialog[] = [];
const listeners = new Set<() => void>();

function setWaiting(dialogs: readonly Dialog[]) {
  waiting = dialogs;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

type Alert = Pick<Dialog, 'title' | 'message' | 'field'> & Partial<Pick<Dialog, 'buttons' | 'isCancelable'>>;

/** Shows a note or a question, after those that are still open. Each button closes it. */
export function showAlert({ buttons = [{ text: 'OK' }], isCancelable = true, ...alert }: Alert) {
  lastId += 1;
  setWaiting([...waiting, { ...alert, id: lastId, buttons, isCancelable }]);
}

/** Asks for a text; calls back with it when the member submits one, also an empty one. */
export function promptForText(title: string, onSubmit: (text: string) => void, initialText = '') {
  showAlert({ title, buttons: [{ text: 'Cancel' }], field: { initialText, onSubmit } });
}

export const useOpenDialog = (): Dialog | undefined => useSyncExternalStore(subscribe, () => waiting[0]);

export function closeDialog(id: number) {
  setWaiting(waiting.filter((dialog) => dialog.id !== id));
}
