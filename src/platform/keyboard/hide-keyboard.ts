import { Keyboard } from 'react-native';

export const hideKeyboard = () => Keyboard.dismiss();
