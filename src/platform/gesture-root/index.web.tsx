// The browser needs no root for gestures, and the kit is a third of the first load: it comes with the screens that use it.
export { View as GestureRoot } from 'react-native';
