import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ignoreLateSize } from './ignore-late-size';

/** A phone reads rows by where they stand. */
export const ListCell = ({ onLayout, ...props }: ComponentProps<typeof View>) => (
  <View {...props} onLayout={ignoreLateSize(onLayout)} />
);
