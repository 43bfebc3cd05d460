import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { useNativeDriver } from '../../motion/timings';
import { DSRow } from '../../base/DSRow';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { DSDivider } from '../visuals/DSDivider';
import { Tab, type RenderTabTitle } from './Tab';

/** Style of a white tab bar with a line below it. */
export interface TabBarLook {
  /** Colour of the line under the selected tab. */
  markColor: string;
  markHeight: number;
}

interface Props {
  tabTitles: string[];
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
  renderTitle?: RenderTabTitle;
  bar?: TabBarLook;
}

/** Shows the titles in columns of equal width, with a line under the selected one. */
export const TabsHeader = memo(function TabsHeader({
  tabTitles,
  selectedIndex,
  setSelectedIndex,
  renderTitle,
  bar,
}: Props) {
  const [tabWidth, setTabWidth] = useState(0);
  // In tabs, not in points, so that it stays right when the width of the bar changes.
  const [position] = useState(() => new Animated.Value(selectedIndex));

  useEffect(() => {
    if (prefersReducedMotion()) {
      position.setValue(selectedIndex);
      return;
    }
    Animated.spring(position, {
      toValue: selectedIndex,
      damping: 7,
      stiffness: 90,
      mass: 0.4,
      useNativeDriver,
    }).start();
  }, [position, selectedIndex]);

  return (
    <View
      onLayout={({ nativeEvent }) => setTabWidth(nativeEvent.layout.width / tabTitles.length)}
      style={[styles.bar, bar && styles.ownBar]}
    >
      <DSRow
        accessibilityRole="tablist"
        testID="MaterialTabs.TabTrack"
        style={bar && { height: BAR_HEIGHT - bar.markHeight }}
      >
        {tabTitles.map((title, index) => (
          <Tab
            key={index}
            title={title}
            isActive={index === selectedIndex}
            onPress={() => setSelectedIndex(index)}
            renderTitle={renderTitle}
          />
        ))}
      </DSRow>
      <View style={[styles.track, bar && { height: bar.markHeight }]}>
        <Animated.View
          style={[
            styles.indicator,
            bar && { backgroundColor: bar.markColor },
            { width: tabWidth, transform: [{ translateX: Animated.multiply(position, tabWidth) }] },
          ]}
        />
      </View>
      {bar ? (
        <View style={styles.end}>
          <DSDivider />
        </View>
      ) : null}
    </View>
  );
});

const BAR_HEIGHT = DSGrid[48];

const styles = StyleSheet.create({
  bar: { zIndex: 2 },
  ownBar: { backgroundColor: DSColors.surfacePrimary },
  end: { paddingTop: DSGrid[2] },
  track: { backgroundColor: DSColors.surfacePrimary, height: 1, overflow: 'hidden' },
  indicator: { backgroundColor: DSColors.secondaryBrandDefault, height: '100%' },
});
