import { StyleSheet, View } from 'react-native';

import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { DSGrid } from '../tokens/spacing';

export type RightIconButton = Pick<
  DSRoundButtonProps,
  'iconName' | 'onPress' | 'accessibilityLabel' | 'accessibilityHint'
>;

/** A button at the end of a field. */
export function InputButton(button: RightIconButton) {
  return (
    <View style={styles.container}>
      <DSRoundButton {...button} size="s" variant="quinary" />
    </View>
  );
}

const styles = StyleSheet.create({ container: { paddingLeft: DSGrid[4] } });
