import { DSColumn, DSText } from 'design-system';
import { useFontScale } from 'design-system/base/font-scale';
import { StyleSheet, View } from 'react-native';
import { PerformanceMonitor } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppSelector } from '~/store/store';
import { isNotProdBuild } from '~/utils/build-info';

import { AnalyticsPanel } from './AnalyticsPanel';

const isTestBuild = isNotProdBuild();

export function DevOverlayContent() {
  const isFPSCounterVisible = useAppSelector(({ dev }) => dev.isFPSCounterVisible);
  return (
    <>
      {isFPSCounterVisible ? <PhoneFigures /> : null}
      {isTestBuild ? <AnalyticsPanel /> : null}
    </>
  );
}

function PhoneFigures() {
  const { top } = useSafeAreaInsets();
  const fontScale = useFontScale();
  return (
    <DSColumn style={[styles.figures, { top }]}>
      <DSText typography="p4Regular" color="textInverse" allowFontScaling={false} style={styles.scale}>
        {`fontScale: ${fontScale}`}
      </DSText>
      <View style={styles.monitor}>
        <PerformanceMonitor />
      </View>
    </DSColumn>
  );
}

const BEHIND_FIGURES = '#0006';

const styles = StyleSheet.create({
  figures: {
    alignItems: 'center',
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    zIndex: 1000,
  },
  scale: { backgroundColor: BEHIND_FIGURES },
  monitor: { alignItems: 'center', width: '100%' },
});
