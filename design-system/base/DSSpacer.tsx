import { View } from 'react-native';

interface Props {
  size: number;
  /** The direction in which the neighbours are laid out. */
  orientation: 'row' | 'column';
}

export function DSSpacer({ size, orientation }: Props) {
  return <View style={orientation === 'row' ? { width: size, height: 1 } : { width: 1, height: size }} />;
}
