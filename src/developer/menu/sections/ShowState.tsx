import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

export const ShowState = () => (
  <DrawerExpandableRow label="View state">
    <NavigateToScreenDrawerRow label="View user state" routeName="DevUserState" />
    <NavigateToScreenDrawerRow label="Kameleoon flags" routeName="DevKameleoonFlags" />
  </DrawerExpandableRow>
);
