import { StyleSheet } from 'react-native';

import type { IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { Step } from './Step';

interface Props {
  steps: IconName[];
  activeStepIndex: number;
  completeColor?: ColorRole;
  incompleteColor?: ColorRole;
}

/** Shows how many steps the member has reached, with an icon for each step. */
export function DSHorizontalStepper({
  steps,
  activeStepIndex,
  completeColor = 'secondaryBrandDefault',
  incompleteColor = 'surfaceTertiary',
}: Props) {
  const place = Math.min(activeStepIndex + 1, steps.length);
  return (
    <DSRow
      accessible
      accessibilityRole="image"
      accessibilityLabel={`Step ${place} of ${steps.length}`}
      style={styles.row}
    >
      {steps.map((iconName, index) => {
        const isReached = index <= activeStepIndex;
        return (
          <Step
            key={index}
            iconName={iconName}
            isActive={index === activeStepIndex}
            isLast={index === steps.length - 1}
            iconColor={isReached ? incompleteColor : completeColor}
            iconBackgroundColor={isReached ? completeColor : incompleteColor}
            lineColor={DSColors[index < activeStepIndex ? completeColor : incompleteColor]}
          />
        );
      })}
    </DSRow>
  );
}

const styles = StyleSheet.create({ row: { padding: DSGrid[6] } });
