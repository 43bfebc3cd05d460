import { Fragment, type ReactNode } from 'react';

import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

/**
 * Remounts its children for each member. Use it for components beside the screens that call services, so that
 * each response reaches the store of the right member.
 */
export const PerMember = ({ children }: { children: ReactNode }) => (
  <Fragment key={useFirebaseAuthContext().store.key}>{children}</Fragment>
);
