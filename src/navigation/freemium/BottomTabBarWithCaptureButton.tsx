import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { DSColors, DSGrid, DSIcon, DSScreenColumn, DSText, ScreenFoot, Touchable } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '~/translations/i18n';

import type { TabConfig } from './tab-config';
import { TabBarBackground } from './TabBarBackground';
import { TabBarCaptureButton } from './TabBarCaptureButton';

const BAR_HEIGHT = 61;
const NARROW_WINDOW = 375;

function TabContent({ config, isFocused }: { config: TabConfig; isFocused: boolean }) {
  return (
    <>
      <DSIcon
        name={config.icon}
        size="l"
        strokeWidth={1.5}
        color={isFocused ? 'secondaryBrandDefault' : 'borderTertiary'}
        fill={isFocused ? 'primaryBrandDefault' : undefined}
      />
      <DSText
        typography="p4Regular"
        color={isFocused ? 'secondaryBrandDefault' : 'textTertiary'}
        numberOfLines={1}
        allowFontScaling={false}
      >
        {t(config.label)}
      </DSText>
    </>
  );
}

interface Props extends Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  tabConfigMap: Readonly<Record<string, TabConfig>>;
}

/** The tab bar, with the capture button in the middle. */
export function BottomTabBarWithCaptureButton({ state, descriptors, navigation, tabConfigMap }: Props) {
  const width = Math.min(useWindowDimensions().width, DSScreenColumn.maxWidth);
  const bottomInset = Math.max(useSafeAreaInsets().bottom, 0);
  const sideMargin = width < NARROW_WINDOW ? 0 : DSGrid[8];
  const slotWidth = (width - 2 * sideMargin) / (state.routes.length + 1);
  const firstHalf = Math.floor(state.routes.length / 2);

  const tabs = state.routes.map((route, index) => {
    const isFocused = state.index === index;
    const config = tabConfigMap[route.name];
    const press = () => {
      const { defaultPrevented } = navigation.emit({
        type: 'tabPress',
        target: route.key,
        canPreventDefault: true,
      });
      if (!defaultPrevented) navigation.navigate(route.name);
    };
    return (
      <Touchable
        key={route.key}
        accessibilityRole="button"
        aria-selected={isFocused}
        accessibilityLabel={descriptors[route.key]?.options.tabBarAccessibilityLabel}
        style={styles.tab}
        onPress={press}
      >
        {config ? <TabContent config={config} isFocused={isFocused} /> : null}
      </Touchable>
    );
  });

  return (
    <ScreenFoot style={[styles.bar, { height: BAR_HEIGHT + bottomInset + DSGrid[8] }]}>
      <TabBarBackground ctaCircleRadius={slotWidth / 2} />
      <View style={[styles.row, { marginHorizontal: sideMargin, marginBottom: bottomInset }]}>
        <View style={styles.section}>{tabs.slice(0, firstHalf)}</View>
        <TabBarCaptureButton />
        <View style={styles.section}>{tabs.slice(firstHalf)}</View>
      </View>
    </ScreenFoot>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', backgroundColor: DSColors.surfacePrimary, paddingBottom: DSGrid[8] },
  row: { ...DSScreenColumn, flexDirection: 'row' },
  section: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: DSGrid[8] },
  tab: { alignItems: 'center', flex: 1, gap: DSGrid[4] },
});
