import type { ReactNode } from 'react';

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** A phone takes the screen reader along by itself. */
export const ScreenLayer = ({ children }: Props) => children;
