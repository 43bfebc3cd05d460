import type { ReactNode } from 'react';

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** A phone takes the tabs that aren't open off the screen by itself. */
export const TabLayer = ({ children }: Props) => children;
