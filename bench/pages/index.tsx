import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { LongList } from './LongList';
import { QuizOpening } from './QuizOpening';

// Parts of the app that no screen shows in the way that they are measured.
const Page = location.hash === '#quiz' ? QuizOpening : LongList;

registerRootComponent(() => (
  <SafeAreaProvider>
    <Page />
  </SafeAreaProvider>
));
