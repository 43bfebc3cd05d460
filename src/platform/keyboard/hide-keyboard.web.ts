import { Keyboard } from 'react-native';

/**
 * Closes the on-screen keyboard by taking the focus from the field. Does nothing on devices with a mouse: a
 * hardware keyboard still needs the focus.
 */
export function hideKeyboard() {
  if (window.matchMedia('(pointer: coarse)').matches) Keyboard.dismiss();
}
