// Browsers need no root for gestures. Importing react-native-gesture-handler here would add it to the first
// load.
export { View as GestureRoot } from 'react-native';
