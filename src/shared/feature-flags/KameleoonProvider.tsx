import type { ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Leaves out the request for the member's details. */
  shouldSkip?: boolean;
}

export function KameleoonProvider({ children }: Props) {
  return <>{children}</>;
}
