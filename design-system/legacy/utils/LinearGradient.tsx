import { Platform, View, type ViewProps, type ViewStyle } from 'react-native';

interface Props extends ViewProps {
  from: string;
  to: string;
}

/** From top to bottom. */
export function LinearGradient({ from, to, style, ...props }: Props) {
  const gradient = `linear-gradient(to bottom, ${from}, ${to})`;
  const background = (
    Platform.OS === 'web' ? { backgroundImage: gradient } : { experimental_backgroundImage: gradient }
  ) as ViewStyle;
  return <View {...props} style={[style, background]} />;
}
