import type { ReactNode } from 'react';

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** Changes nothing: phones move the screen reader to the new screen themselves. */
export const ScreenLayer = ({ children }: Props) => children;
