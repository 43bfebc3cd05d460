import { Fragment, type ReactNode } from 'react';

import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

/** What stands beside the screens and calls services begins anew with each member: its answers come to one store. */
export const PerMember = ({ children }: { children: ReactNode }) => (
  <Fragment key={useFirebaseAuthContext().store.key}>{children}</Fragment>
);
