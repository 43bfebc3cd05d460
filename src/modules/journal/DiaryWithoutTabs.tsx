import { useIsFocused } from '@react-navigation/native';
import { DSColors } from 'design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useEnableCompanionHomepage } from '~/shared/member/use-enable-companion-homepage';
import { useAppNavigation } from '~/utils/navigation';

import { JournalScreen } from './JournalScreen';

/** Before there is a home tab the diary stands alone. Whoever has left it open overnight gets the tabs around it. */
export function DiaryWithoutTabs() {
  const navigation = useAppNavigation();
  const hasHomeTab = useEnableCompanionHomepage();
  const isInView = useIsFocused();
  const addTabs = useEffectEvent(() => navigation.replace('HomeTabs', { screen: 'JournalScreen' }));
  useEffect(() => {
    if (hasHomeTab && isInView) addTabs();
  }, [hasHomeTab, isInView]);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <JournalScreen />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: DSColors.surfacePrimary, flex: 1 } });
