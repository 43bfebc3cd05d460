import { useKeyboardState } from './use-keyboard-state';

/** Whether the member can type: the keyboard shows. */
export const useIsTyping = (): boolean => useKeyboardState().isVisible;
