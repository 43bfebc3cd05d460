import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { LongList } from './LongList';
import { QuizOpening } from './QuizOpening';

// Pages for measurements that no screen of the app allows: a list of 2,000 rows, and a quiz with only one
// page.
const Page = location.hash === '#quiz' ? QuizOpening : LongList;

registerRootComponent(() => (
  <SafeAreaProvider>
    <Page />
  </SafeAreaProvider>
));
