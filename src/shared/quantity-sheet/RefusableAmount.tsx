import { DSGrid, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** Why the amount can't be saved. */
  refusal: string | undefined;
  children: ReactNode;
}

/** Shows the fields for an amount, and below them why it can't be saved. */
export const RefusableAmount = ({ refusal, children }: Props) => (
  <View>
    {children}
    <View aria-live="polite">
      {refusal ? (
        <DSText typography="p3Light" style={styles.refusal}>
          {refusal}
        </DSText>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({ refusal: { marginTop: DSGrid[8] } });
