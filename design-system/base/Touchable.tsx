import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';

import { lookOf } from './pressed-look';

export interface TouchableProps extends PressableProps {
  ref?: Ref<View>;
}

/** What every control is pressed by; its twin for the browser mends what the phone does by itself. */
export function Touchable(props: TouchableProps) {
  return <Pressable {...props} style={lookOf(props)} />;
}
