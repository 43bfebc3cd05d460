import { Keyboard } from 'react-native';

/** The field loses the focus with it, which whoever types on keys of their own still needs. */
export function hideKeyboard() {
  if (window.matchMedia('(pointer: coarse)').matches) Keyboard.dismiss();
}
