import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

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
  return <JournalScreen />;
}
