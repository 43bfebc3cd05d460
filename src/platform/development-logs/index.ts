import { LogBox } from 'react-native';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

/** Hides warnings that developers already know. */
export function quietDevelopmentLogs() {
  LogBox.ignoreLogs([
    'VirtualizedLists should never be nested',
    'Non-serializable values were found in the navigation state',
  ]);
  configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
}
