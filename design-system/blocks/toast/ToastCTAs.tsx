import { StyleSheet } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSGrid } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';

export interface ToastCTA {
  label: string;
  /** Called once the toast has disappeared. */
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

interface Props {
  CTA1?: ToastCTA;
  CTA2?: ToastCTA;
  handlePress: (onPress: ToastCTA['onPress']) => void;
}

export function ToastCTAs({ CTA1, CTA2, handlePress }: Props) {
  const actions = [CTA1, CTA2].filter((action) => action !== undefined);
  return (
    <DSRow style={styles.row}>
      {actions.map(({ label, onPress, accessibilityLabel = label, accessibilityHint }, index) => (
        <Touchable
          key={index}
          accessible
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          hitSlop={touchSlopOf(DSTypography.p3Light.lineHeight)}
          onPress={() => handlePress(onPress)}
          style={styles.action}
        >
          <DSText typography="p3Light" color="textInverse">
            {label}
          </DSText>
        </Touchable>
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: DSGrid[16], marginLeft: 'auto', paddingLeft: DSGrid[16] },
  action: { justifyContent: 'center', paddingLeft: DSGrid[16] },
});
