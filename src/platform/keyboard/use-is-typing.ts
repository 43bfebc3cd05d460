import { useKeyboardState } from './use-keyboard-state';

/** Whether the on-screen keyboard is open. */
export const useIsTyping = (): boolean => useKeyboardState().isVisible;
