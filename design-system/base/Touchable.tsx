import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';

import { useUnhurriedPress } from './use-unhurried-press';
import { lookOf } from './pressed-look';

export interface TouchableProps extends PressableProps {
  ref?: Ref<View>;
}

/**
 * What every control is pressed by; its twin for the browser mends what the phone does by itself. Only there a
 * control may be left out of the order of the Tab key: a phone would leave it out of reach for every keyboard.
 */
export function Touchable({ tabIndex: _tabIndex, ...props }: TouchableProps) {
  return <Pressable {...props} {...useUnhurriedPress(props)} style={lookOf(props)} />;
}
