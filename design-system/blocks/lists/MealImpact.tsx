import { StyleSheet, View } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { DescriptorSeparator } from '~/domain/texts/descriptor';
import { DSGrid } from '../tokens/spacing';

interface Props {
  score: number;
  /** Nothing stands before it on its line. */
  isFirst: boolean;
}

/** Whether a food makes its meal better or worse, and by how much. It stands within a text. */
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
