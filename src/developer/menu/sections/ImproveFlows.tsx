import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

const repeatable = { allowRepeatCheckin: true, origin: 'dev-menu' };

export const ImproveFlows = () => (
  <DrawerExpandableRow label="Improve flows">
    <NavigateToScreenDrawerRow
      label="CheckinsV2 (previous week)"
      routeName="CheckinsV2"
      routeParams={{ ...repeatable, usePreviousWeek: true }}
    />
    <NavigateToScreenDrawerRow
      label="CheckinsV2 (current week)"
      routeName="CheckinsV2"
      routeParams={repeatable}
    />
  </DrawerExpandableRow>
);
