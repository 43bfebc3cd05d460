import { DSScreen } from 'design-system';
import type { ComponentProps } from 'react';

/** A screen whose pages reach the edges of the window and scroll by themselves. */
export const PageScreen = (props: ComponentProps<typeof DSScreen>) => (
  <DSScreen
    scrollDisabled
    disableInsets
    horizontalPadding={false}
    backgroundColor="surfaceSecondary"
    {...props}
  />
);
