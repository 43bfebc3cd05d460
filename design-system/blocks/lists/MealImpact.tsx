import { StyleSheet, View } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { DescriptorSeparator } from '~/domain/texts/descriptor';
import { DSGrid } from '../tokens/spacing';

interface Props {
  score: number;
  /** If false, begins with a separator, because there is other text before it on the line. */
  isFirst: boolean;
}

/** Shows how much better or worse a food makes its meal. Only works inside a text. */
export function MealImpact({ score, isFirst }: Props) {
  return (
    <>
      {`${isFirst ? '' : DescriptorSeparator}Meal impact: `}
      <View style={styles.icon}>
        {score > 0 ? (
          <DSIcon name="DeltaTriangleUp" size="xs" color="scoresExcellent" />
        ) : (
          <DSIcon name="DeltaTriangleDown" size="xs" color="scoresBad" />
        )}
      </View>
      {score}
    </>
  );
}

const styles = StyleSheet.create({ icon: { marginHorizontal: DSGrid[2] } });
