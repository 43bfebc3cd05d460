import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { loadIdentityKit, subscribeToIdentity } from '~/platform/identity';
import { identityBackendEndpoints } from '~/services/identity-backend/endpoints';
import { useAppDispatch } from '~/store/store';

import { startAnonymously } from './anonymous-start';
import { createReportReader, initialAuthState, type IdentityAuthState } from './auth-state';
import { hasStaffRole, type MemberClaimsState } from './member-claims';

interface IdentityOperations {
  signOut: () => Promise<void>;
  /** Refusals of the identity service pass to the caller, with their `code`. */
  sendPasswordResetEmail: (email: string) => Promise<void>;
  signInAnonymously: () => Promise<void>;
  linkEmailCredential: (email: string, password: string) => Promise<unknown>;
}

interface FirebaseAuthContextValue extends MemberClaimsState, IdentityOperations {
  /** True until the identity service has told who is signed in; never again after that. */
  isAuthLoading: boolean;
  username?: string;
  email?: string;
  photoURL: string | null;
  hasStaffRole: boolean;
  /** For requests made outside the service clients, as an image with headers. */
  getAuthorizationHeader: () => { Authorization: string };
}

const FirebaseAuthContext = createContext<FirebaseAuthContextValue | null>(null);

function useIdentityState() {
  const [state, setState] = useState<IdentityAuthState>(initialAuthState);
  const [isAuthLoading, setIsAuthLoading] = useState(true);
  useEffect(() => {
    const readReport = createReportReader((next) => {
      setState(next);
      setIsAuthLoading(false);
    });
    return subscribeToIdentity(readReport, () => void readReport(null));
  }, []);
  return { state, isAuthLoading };
}

function useIdentityOperations(): IdentityOperations {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      signOut: async () => (await loadIdentityKit()).signOut(),
      sendPasswordResetEmail: async (email) => (await loadIdentityKit()).sendPasswordResetEmail(email),
      signInAnonymously: () =>
        startAnonymously(() =>
          dispatch(identityBackendEndpoints.endpoints.createOrCompleteAnonymousMember.initiate()),
        ),
      linkEmailCredential: async (email, password) => (await loadIdentityKit()).linkEmail(email, password),
    }),
    [dispatch],
  );
}

const asText = (claim: unknown) => (typeof claim === 'string' ? claim : undefined);

export function FirebaseAuthProvider({ children }: { children: ReactNode }) {
  const { state, isAuthLoading } = useIdentityState();
  const operations = useIdentityOperations();

  const value = useMemo<FirebaseAuthContextValue>(() => {
    const { token, photoURL, memberClaims } = state;
    return {
      isAuthLoading,
      username: asText(token?.claims.kiv_username),
      email: asText(token?.claims.email),
      photoURL,
      ...memberClaims,
      hasStaffRole: hasStaffRole(token?.claims),
      ...operations,
      getAuthorizationHeader: () => {
        if (!token) throw new Error('No current user found');
        return { Authorization: `Bearer ${token.token}` };
      },
    };
  }, [state, isAuthLoading, operations]);

  return <FirebaseAuthContext.Provider value={value}>{children}</FirebaseAuthContext.Provider>;
}

export function useFirebaseAuthContext(): FirebaseAuthContextValue {
  const value = useContext(FirebaseAuthContext);
  if (!value) throw new Error('useFirebaseAuthContext must be used within a FirebaseAuthProvider');
  return value;
}
