import { DSColors, DSGrid, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  body: string;
  /** Content below the text, such as a button to try again. */
  children?: ReactNode;
}

/** A message that is shown instead of the camera's picture. */
export const CameraNotice = ({ title, body, children }: Props) => (
  <View style={styles.notice}>
    <View accessibilityRole="alert" style={styles.texts}>
      <DSText typography="p1Regular" color="textInverse" textAlign="center">
        {title}
      </DSText>
      <DSText typography="p2Light" color="textInverse" textAlign="center">
        {body}
      </DSText>
    </View>
    {children ? <View>{children}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: DSColors.surfaceInverse,
    gap: DSGrid[16],
    justifyContent: 'center',
  },
  texts: { gap: DSGrid[8], maxWidth: 280 },
});
