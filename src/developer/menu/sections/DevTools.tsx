import { toggleAnalyticsPanel, toggleFPSCounter } from '~/store/slices/dev';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

export function DevTools() {
  const dispatch = useAppDispatch();
  const isPanelVisible = useAppSelector((state) => state.dev.isAnalyticsPanelVisible);
  return (
    <DrawerExpandableRow label="Dev Tools">
      <DrawerRow
        textLabel={`Toggle analytics viewer (${isPanelVisible ? 'enabled' : 'disabled'})`}
        onPress={() => dispatch(toggleAnalyticsPanel())}
      />
      <DrawerRow textLabel="Toggle Dev Overlay" onPress={() => dispatch(toggleFPSCounter())} />
      <NavigateToScreenDrawerRow label="Navigate to Lumo" routeName="DevLumoScreen" />
      <NavigateToScreenDrawerRow label="Test Haptics" routeName="DevHaptics" />
    </DrawerExpandableRow>
  );
}
