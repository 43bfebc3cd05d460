import { Keyboard } from 'react-native';

/** Makes room for what comes of the form. */
export const hideKeyboard = () => Keyboard.dismiss();
