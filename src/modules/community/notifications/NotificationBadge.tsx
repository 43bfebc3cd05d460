import { DSColorPalette, DSColors } from 'design-system';
import { View } from 'react-native';

interface Props {
  size?: number;
  variant?: 'red' | 'grey';
  borderWidth?: number;
}

/** A dot that marks something new. */
export const NotificationBadge = ({ size = 20, variant = 'red', borderWidth = 2 }: Props) => (
  <View
    testID="notification-badge"
    style={{
      backgroundColor: variant === 'red' ? DSColorPalette.system.red[300] : DSColors.surfaceSecondary,
      borderColor: DSColors.surfacePrimary,
      borderRadius: size / 2,
      borderWidth,
      height: size,
      width: size,
    }}
  />
);
