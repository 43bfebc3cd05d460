import { StyleSheet } from 'react-native';

import { FadingPresence } from '../../motion/FadingPresence';
import { DSIcon } from '../icon/DSIcon';
import type { ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';

const arrows = {
  previous: { iconName: 'BigArrowLeft', label: 'Previous page', testID: 'previousPageButton' },
  next: { iconName: 'BigArrowRight', label: 'Next page', testID: 'nextPageButton' },
} as const;

interface Props {
  direction: keyof typeof arrows;
  isShown: boolean;
  color?: ColorRole;
  onPress?: () => void;
}

export function PageArrow({ direction, isShown, color, onPress }: Props) {
  const { iconName, label, testID } = arrows[direction];
  return (
    <FadingPresence isShown={isShown}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={touchSlopOf(DSGrid[32])}
        onPress={onPress}
        testID={testID}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <DSIcon name={iconName} size="xl" color={color} />
      </Touchable>
    </FadingPresence>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.4 } });
