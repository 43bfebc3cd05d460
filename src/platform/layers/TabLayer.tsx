import type { ReactNode } from 'react';

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** Changes nothing: phones take inactive tabs off the screen themselves. */
export const TabLayer = ({ children }: Props) => children;
