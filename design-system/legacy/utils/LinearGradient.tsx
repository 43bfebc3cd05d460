import { Platform, View, type ViewProps, type ViewStyle } from 'react-native';

interface Props extends ViewProps {
  colors: readonly string[];
  towards?: 'bottom' | 'right';
}

export function LinearGradient({ colors, towards = 'bottom', style, ...props }: Props) {
  const gradient = `linear-gradient(to ${towards}, ${colors.join(', ')})`;
  const background = (
    Platform.OS === 'web' ? { backgroundImage: gradient } : { experimental_backgroundImage: gradient }
  ) as ViewStyle;
  return <View {...props} style={[style, background]} />;
}
