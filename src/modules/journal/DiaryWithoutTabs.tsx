import { DSColors } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useEnableCompanionHomepage } from '~/shared/member/use-enable-companion-homepage';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import { useAppNavigation } from '~/utils/navigation';

import { JournalScreen } from './JournalScreen';

/**
 * Shows the diary on its own until the member has a home tab. Then opens the home tabs, even if the diary was
 * left open.
 */
export function DiaryWithoutTabs() {
  const navigation = useAppNavigation();
  useCallWhenInView(useEnableCompanionHomepage(), () =>
    navigation.replace('HomeTabs', { screen: 'JournalScreen' }),
  );
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <JournalScreen />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: DSColors.surfacePrimary, flex: 1 } });
