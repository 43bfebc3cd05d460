import { DSButton, DSColumn, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { StyleSheet } from 'react-native';

import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useAppNavigation } from '~/utils/navigation';

import { isStorybookEnabled } from '../gallery/is-storybook-enabled';
import { ActionPlanFlows } from './sections/ActionPlanFlows';
import { DatoCmsTarget } from './sections/DatoCmsTarget';
import { DevTools } from './sections/DevTools';
import { E2EFlows } from './sections/E2EFlows';
import { FreemiumFlows } from './sections/FreemiumFlows';
import { GlobalFlows } from './sections/GlobalFlows';
import { ImproveFlows } from './sections/ImproveFlows';
import { Logs } from './sections/Logs';
import { ModifySetup } from './sections/ModifySetup';
import { ProgramFlows } from './sections/ProgramFlows';
import { ShowState } from './sections/ShowState';
import { TestPhaseFlows } from './sections/TestPhaseFlows';
import { TrafficRoutingTarget } from './sections/TrafficRoutingTarget';
import { TriggerNotifications } from './sections/TriggerNotifications';
import { Users } from './sections/Users';

/** The menu with the tools for developers and testers. */
export function DevMenuScreen() {
  const navigation = useAppNavigation();
  const { isClassicMember } = useFirebaseAuthContext();
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}
      stickyFooter={
        isStorybookEnabled() ? (
          <DSButton
            variant="primary"
            size="xl"
            text="Open Storybook"
            onPress={() => navigation.navigate('DevStorybook')}
          />
        ) : null
      }
    >
      <DSColumn style={styles.sections}>
        <DevTools />
        <Users />
        <ShowState />
        <DatoCmsTarget />
        <Logs />
        <TrafficRoutingTarget />
        <FreemiumFlows />
        {isClassicMember ? (
          <>
            <ModifySetup />
            <E2EFlows />
            <TriggerNotifications />
            <GlobalFlows />
            <ImproveFlows />
            <TestPhaseFlows />
            <ActionPlanFlows />
            <ProgramFlows />
          </>
        ) : null}
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ sections: { gap: DSGrid[32] } });
