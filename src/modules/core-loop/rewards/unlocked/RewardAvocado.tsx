import avocado from 'assets/images/core-loop/avocados.svg';
import { DSImage } from 'design-system';
import type { ImageStyle, StyleProp } from 'react-native';

export const RewardAvocado = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <DSImage source={avocado} resizeMode="contain" style={style} />
);
