import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { DSColorPalette, DSColors, DSGrid, DSIcon, DSText, ScreenFoot, Touchable } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '~/translations/i18n';

import { tabConfigMap } from './tab-config';

const BAR_HEIGHT = 49;
const NARROW_WINDOW = 375;

interface Props extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  /** Name of the tab that has a dot because there is something new. */
  tabWithNews?: string;
}

export function AppTabBar({ state, navigation, tabWithNews }: Props) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const place = {
    height: BAR_HEIGHT + bottom + DSGrid[8],
    paddingBottom: DSGrid[8] + bottom,
    paddingHorizontal: width < NARROW_WINDOW ? 0 : DSGrid[8],
  };

  const openTab = ({ key, name }: (typeof state.routes)[number]) => {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!event.defaultPrevented) navigation.navigate(name);
  };

  return (
    <ScreenFoot accessibilityRole="tablist" style={[styles.bar, place]}>
      {state.routes.map((route, index) => {
        const config = tabConfigMap[route.name];
        if (!config) return null;
        const isFocused = state.index === index;
        const color = isFocused ? 'textPrimary' : 'textTertiary';
        return (
          <Touchable
            key={route.key}
            accessibilityRole="tab"
            aria-selected={isFocused}
            accessibilityLabel={t(config.label)}
            testID={`${route.name}-tab-bar-button`}
            style={styles.tab}
            onPress={() => openTab(route)}
          >
            <DSIcon name={config.icon} size="m" color={color} />
            {route.name === tabWithNews ? <View testID="tab-bar-badge" style={styles.badge} /> : null}
            <DSText typography="p4Regular" color={color} numberOfLines={1} allowFontScaling={false}>
              {t(config.label)}
            </DSText>
          </Touchable>
        );
      })}
    </ScreenFoot>
  );
}

const styles = StyleSheet.create({
  badge: {
    backgroundColor: DSColorPalette.system.red[300],
    borderColor: DSColors.surfacePrimary,
    borderRadius: DSGrid[6],
    borderWidth: 2,
    height: DSGrid[12],
    left: '50%',
    marginLeft: DSGrid[4],
    position: 'absolute',
    top: DSGrid[4],
    width: DSGrid[12],
  },
  bar: {
    backgroundColor: DSColors.surfacePrimary,
    elevation: 12,
    flexDirection: 'row',
    justifyContent: 'center',
    shadowColor: DSColors.surfaceInverse,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
  },
  tab: { alignItems: 'center', flex: 1, justifyContent: 'flex-end', maxWidth: 96 },
});
