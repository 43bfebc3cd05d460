import { DSBorderRadius, DSColors, DSGrid, DSHeader, DSText, type DSIcon } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';

export interface MenuItem {
  iconName: ComponentProps<typeof DSIcon>['name'];
  textLabel: string;
  subLabel?: string;
  /** Name of the row in analytics events. */
  option: string;
  onPress: () => void;
  /** Text on the right. */
  indicator?: string;
  indicatorWithIcon?: boolean;
  /** If true, shows a dot on the icon. */
  alertStyling?: boolean;
}

const ARROW = 'ArrowRightSmallCentreAligned';

function getRightItem({ indicator, indicatorWithIcon }: MenuItem) {
  if (!indicator) return { type: 'icon', iconName: ARROW } as const;
  return indicatorWithIcon
    ? ({ type: 'textAndIcon', text: indicator, iconName: ARROW } as const)
    : ({ type: 'text', text: indicator } as const);
}

interface Props {
  title: string;
  menuItems: MenuItem[];
  /** Further rows, shown below `menuItems`. */
  children?: ReactNode;
}

export function SettingsMenuBlock({ title, menuItems, children }: Props) {
  if (menuItems.length === 0) return null;
  return (
    <View style={styles.block}>
      <DSText typography="p2Regular" accessibilityRole="header">
        {title}
      </DSText>
      {menuItems.map((item) => (
        <SettingsMenuRow key={item.option} {...item} />
      ))}
      {children}
    </View>
  );
}

export const SettingsMenuRow = (item: MenuItem) => (
  <DSHeader
    iconName={item.iconName}
    header={item.textLabel}
    subheader={item.subLabel}
    hasNotification={item.alertStyling}
    rightItemProps={getRightItem(item)}
    accessibilityLabel={[item.textLabel, item.subLabel, item.indicator].filter(Boolean).join(', ')}
    onPress={() => {
      analyticsService.track({ type: 'user_settings_option_tapped', option: item.option });
      item.onPress();
    }}
  />
);

const styles = StyleSheet.create({
  block: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[24],
    padding: DSGrid[16],
  },
});
