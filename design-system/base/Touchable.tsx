import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';

import { useUnhurriedPress } from './use-unhurried-press';
import { lookOf } from './pressed-look';

export interface TouchableProps extends PressableProps {
  ref?: Ref<View>;
}

/**
 * The base of all controls. Ignores `tabIndex`, which is only for browsers: on phones, keyboards couldn't
 * reach a control with a `tabIndex` of -1.
 */
export function Touchable({ tabIndex: _tabIndex, ...props }: TouchableProps) {
  return <Pressable {...props} {...useUnhurriedPress(props)} style={lookOf(props)} />;
}
