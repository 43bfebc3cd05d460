import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

export const Logs = () => (
  <DrawerExpandableRow label="Logs">
    <NavigateToScreenDrawerRow routeName="DevExpoUpdateLogs" />
    <NavigateToScreenDrawerRow routeName="UserRequestLogs" />
  </DrawerExpandableRow>
);
