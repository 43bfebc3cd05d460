import { DSBorderRadius, DSColors, DSGrid } from 'design-system';
import { useWhenTrue } from 'design-system/motion/use-when-true';
import { StyleSheet, View } from 'react-native';

import { RewardCardHeader } from './RewardCardHeader';

interface Props {
  title: string;
  subtitle: string;
  onAnimationComplete: () => void;
}

export function RewardCardLocked({ title, subtitle, onAnimationComplete }: Props) {
  useWhenTrue(true, onAnimationComplete);
  return (
    <View style={styles.card}>
      <RewardCardHeader title={title} subtitle={subtitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfaceQuaternary,
    borderRadius: DSBorderRadius[16],
    paddingHorizontal: DSGrid[4],
    paddingVertical: DSGrid[12],
  },
});
