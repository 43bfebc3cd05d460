import { DSColumn, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

import { DatoCmsTarget } from './sections/DatoCmsTarget';
import { DevTools } from './sections/DevTools';
import { Logs } from './sections/Logs';
import { ShowState } from './sections/ShowState';
import { TrafficRoutingTarget } from './sections/TrafficRoutingTarget';

/** Where developers and testers find every tool. */
export function DevMenuScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}>
      <DSColumn style={styles.sections}>
        <DevTools />
        <ShowState />
        <DatoCmsTarget />
        <Logs />
        <TrafficRoutingTarget />
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ sections: { gap: DSGrid[32] } });
