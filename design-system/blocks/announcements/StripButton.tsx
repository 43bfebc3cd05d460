import { StyleSheet, View } from 'react-native';

import { DSButton } from '../buttons/DSButton';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import type { AnnouncementButton } from './AnnouncementButtons';

export interface StripButtonProps extends AnnouncementButton {
  /** Colour behind the button if it lies on the picture. */
  overlapColor?: string;
}

export function StripButton({
  variant = 'tertiary',
  overlapColor,
  isOverPicture,
  ...buttonProps
}: StripButtonProps & { isOverPicture: boolean }) {
  const backing = isOverPicture && overlapColor && [styles.backing, { backgroundColor: overlapColor }];
  return (
    <View style={[styles.place, backing]}>
      <DSButton {...buttonProps} variant={variant} size="s" shouldFitContainer={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: DSGrid[12] },
  backing: { alignSelf: 'flex-start', borderRadius: DSBorderRadius[8] },
});
