import { DSRoundButton } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = Omit<ComponentProps<typeof DSRoundButton>, 'variant' | 'size'>;

/** A slightly transparent button on a film. */
export const VideoButton = (props: Props) => (
  <View style={styles.button}>
    <DSRoundButton {...props} variant="secondary" size="xl" />
  </View>
);

const styles = StyleSheet.create({ button: { opacity: 0.75 } });
