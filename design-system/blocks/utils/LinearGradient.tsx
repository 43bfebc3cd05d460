import { Platform, View, type ViewProps, type ViewStyle } from 'react-native';

interface Props extends ViewProps {
  colors: readonly string[];
  /** A side, or an angle such as "171deg". */
  towards?: 'bottom' | 'right' | `${number}deg`;
}

export function LinearGradient({ colors, towards = 'bottom', style, ...props }: Props) {
  const direction = towards.endsWith('deg') ? towards : `to ${towards}`;
  const gradient = `linear-gradient(${direction}, ${colors.join(', ')})`;
  const background = (
    Platform.OS === 'web' ? { backgroundImage: gradient } : { experimental_backgroundImage: gradient }
  ) as ViewStyle;
  return <View {...props} style={[style, background]} />;
}
