import type { ComponentProps, ReactNode } from 'react';

import { DSText } from './DSText';

interface Props {
  /** That of the text around it. */
  typography: ComponentProps<typeof DSText>['typography'];
  onPress: () => void;
  children?: ReactNode;
}

/** A run of a text that can be pressed. */
export function TextLink({ typography, onPress, children }: Props) {
  return (
    <DSText typography={typography} color="textLinkActive" accessibilityRole="button" onPress={onPress}>
      {children}
    </DSText>
  );
}
