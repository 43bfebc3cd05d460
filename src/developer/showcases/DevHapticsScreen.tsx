import { DSButton, DSColumn, DSGrid, DSScreen, DSTopNavigation } from 'design-system';

import {
  triggerErrorHaptic,
  triggerHeavyHaptic,
  triggerLightHaptic,
  triggerMediumHaptic,
  triggerRigidHaptic,
  triggerSoftHaptic,
  triggerSuccessHaptic,
  triggerWarningHaptic,
} from '~/platform/haptics';
import { useAppNavigation } from '~/utils/navigation';

const haptics = {
  Soft: triggerSoftHaptic,
  Rigid: triggerRigidHaptic,
  Light: triggerLightHaptic,
  Medium: triggerMediumHaptic,
  Heavy: triggerHeavyHaptic,
  Error: triggerErrorHaptic,
  Warning: triggerWarningHaptic,
  Success: triggerSuccessHaptic,
};

/** Triggers each type of haptic feedback. */
export function DevHapticsScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" title="Haptics" back={navigation.goBack} />}
    >
      <DSColumn style={{ gap: DSGrid[16], paddingTop: DSGrid[16] }}>
        {Object.entries(haptics).map(([name, trigger]) => (
          <DSButton
            key={name}
            variant="secondary"
            size="l"
            text={`Trigger ${name} haptic`}
            onPress={trigger}
          />
        ))}
      </DSColumn>
    </DSScreen>
  );
}
