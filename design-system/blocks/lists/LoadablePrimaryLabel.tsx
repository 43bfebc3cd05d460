import { StyleSheet, View } from 'react-native';

import { DSText } from '../text/DSText';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { notEmpty } from '../utils/not-empty';
import { DSRectLoader } from '../visuals/DSRectLoader';

interface Props {
  label?: string | null;
  numberOfLines?: number;
  testID?: string;
}

/** Shows the title of a row, or a loading bar until it is known. */
export function LoadablePrimaryLabel({ label, numberOfLines = 2, testID }: Props) {
  if (notEmpty(label)) {
    return (
      <DSText typography="p3Regular" numberOfLines={numberOfLines} testID={testID}>
        {label}
      </DSText>
    );
  }
  return (
    <View style={styles.bar}>
      <DSRectLoader />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: DSBorderRadius[4], height: DSGrid[16], overflow: 'hidden', width: '65%' },
});
