import type { ComponentProps, ReactNode } from 'react';

import { DSText } from './DSText';

interface Props {
  /** Typography of the surrounding text. */
  typography: ComponentProps<typeof DSText>['typography'];
  onPress: () => void;
  children?: ReactNode;
}

/** A part of a text that members can press. */
export function TextLink({ typography, onPress, children }: Props) {
  return (
    <DSText typography={typography} color="textLinkActive" accessibilityRole="button" onPress={onPress}>
      {children}
    </DSText>
  );
}
