import { DSGrid } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { homePagePlusTappedEvent } from '~/modules/core-loop/analytics/home-events';
import { CaptureScreen } from '~/modules/core-loop/screens';
import { afterInteractions } from '~/platform/deferred-work';
import { selectIsFirstLog } from '~/store/slices/freemium-onboarding';
import { useAppSelector } from '~/store/store';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';

import { LogButton } from './LogButton';

export function TabBarCaptureButton() {
  const navigation = useAppNavigation();
  const isFirstLog = useAppSelector(selectIsFirstLog);
  useEffect(() => afterInteractions(CaptureScreen.preload), []);
  const openCamera = () => {
    freemiumAnalyticsService.track(homePagePlusTappedEvent);
    navigation.navigate(CoreLoopScreens.Capture);
  };
  return (
    <View style={styles.slot}>
      <LogButton isAnimated={isFirstLog} onPress={openCamera} />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { bottom: 4, justifyContent: 'center', paddingHorizontal: DSGrid[16] },
});
