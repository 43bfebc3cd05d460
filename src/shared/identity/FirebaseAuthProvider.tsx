import { createContext, use, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { loadIdentityKit, subscribeToIdentity } from '~/platform/identity';
import { useAppDispatch } from '~/store/store';

import { startAnonymously } from './anonymous-start';
import { createReportReader } from './auth-state';
import { lastMember, rememberMember } from './last-member';
import { hasStaffRole, type MemberClaimsState } from './member-claims';

interface IdentityOperations {
  signOut: () => Promise<void>;
  /** Refusals of the identity service pass to the caller, with their `code`. */
  sendPasswordResetEmail: (email: string) => Promise<void>;
  signInAnonymously: () => Promise<void>;
  linkEmailCredential: (email: string, password: string) => Promise<unknown>;
}

interface FirebaseAuthContextValue extends MemberClaimsState, IdentityOperations {
  username?: string;
  email?: string;
  photoURL: string | null;
  hasStaffRole: boolean;
  /**
   * For requests made outside the service clients, as an image with headers. Right after the start the member
   * is known, but the token is still being read: then there is none, and a new function follows with it.
   */
  getAuthorizationHeader: () => { Authorization: string } | undefined;
}

const FirebaseAuthContext = createContext<FirebaseAuthContextValue | null>(null);

/** The member of the last start at once, then what the identity service reports. */
function useIdentityState() {
  const [state, setState] = useState(use(lastMember));
  useEffect(
    () =>
      subscribeToIdentity(
        createReportReader((next) => {
          setState(next);
          rememberMember(next);
        }),
      ),
    [],
  );
  return state;
}

function useIdentityOperations(): IdentityOperations {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      signOut: async () => (await loadIdentityKit()).signOut(),
      sendPasswordResetEmail: async (email) => (await loadIdentityKit()).sendPasswordResetEmail(email),
      signInAnonymously: () =>
        startAnonymously(async () => {
          const { identityBackendEndpoints } = await import('~/services/identity-backend/endpoints');
          await dispatch(identityBackendEndpoints.endpoints.createOrCompleteAnonymousMember.initiate());
        }),
      linkEmailCredential: async (email, password) => (await loadIdentityKit()).linkEmail(email, password),
    }),
    [dispatch],
  );
}

const asText = (claim: unknown) => (typeof claim === 'string' ? claim : undefined);

export function FirebaseAuthProvider({ children }: { children: ReactNode }) {
  const state = useIdentityState();
  const operations = useIdentityOperations();

  const value = useMemo<FirebaseAuthContextValue>(() => {
    const { token, claims, photoURL, memberClaims } = state;
    return {
      username: asText(claims?.kiv_username),
      email: asText(claims?.email),
      photoURL,
      ...memberClaims,
      hasStaffRole: hasStaffRole(claims ?? undefined),
      ...operations,
      getAuthorizationHeader: () => {
        if (!claims) throw new Error('No current user found');
        return token ? { Authorization: `Bearer ${token}` } : undefined;
      },
    };
  }, [state, operations]);

  return <FirebaseAuthContext.Provider value={value}>{children}</FirebaseAuthContext.Provider>;
}

export function useFirebaseAuthContext(): FirebaseAuthContextValue {
  const value = useContext(FirebaseAuthContext);
  if (!value) throw new Error('useFirebaseAuthContext must be used within a FirebaseAuthProvider');
  return value;
}
