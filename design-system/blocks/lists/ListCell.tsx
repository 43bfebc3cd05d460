import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ignoreLateSize } from './ignore-late-size';

/** A cell of a list. On phones, screen readers go by the position of the cells, so they needn't be sorted. */
export const ListCell = ({ onLayout, ...props }: ComponentProps<typeof View>) => (
  <View {...props} onLayout={ignoreLateSize(onLayout)} />
);
