import { createContext, use, useContext, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';

import { loadIdentityKit, subscribeToIdentity } from '~/platform/identity';
import { persistor } from '~/store/store';

import { createReportReader, initialAuthState, usernameOf, type IdentityAuthState } from './auth-state';
import { forgetMemberAround } from './farewell';
import { lastMember, rememberMember } from './last-member';
import { hasStaffRole, type MemberClaimsState } from './member-claims';

interface IdentityOperations {
  signOut: () => Promise<void>;
  /** Refusals of the identity service pass to the caller, with their `code`. */
  sendPasswordResetEmail: (email: string) => Promise<void>;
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

const untilDrawn = () => new Promise((resolve) => setTimeout(resolve));

/** The member of the last start at once, then what the identity service reports. */
function useIdentityState() {
  const [state, setState] = useState(use(lastMember));
  const shownMember = useRef(usernameOf(state));

  useEffect(() => {
    const show = (next: IdentityAuthState) => {
      shownMember.current = usernameOf(next);
      setState(next);
    };
    /** First the screens of the former member go, then their state: it may have been another tab that signed them out. */
    async function makeWayFor(username: string | undefined) {
      const former = shownMember.current;
      if (username !== shownMember.current) {
        show(initialAuthState);
        await untilDrawn();
      }
      // Where it fails the member goes on all the same.
      await (await persistor).belongTo(username).catch(() => undefined);
      if (former !== undefined && former !== username) await forgetMemberAround();
    }
    const read = createReportReader((next) => {
      show(next);
      rememberMember(next);
    }, makeWayFor);
    return subscribeToIdentity(read);
  }, []);
  return state;
}

const operations: IdentityOperations = {
  signOut: async () => (await loadIdentityKit()).signOut(),
  sendPasswordResetEmail: async (email) => (await loadIdentityKit()).sendPasswordResetEmail(email),
  linkEmailCredential: async (email, password) => (await loadIdentityKit()).linkEmail(email, password),
};

const asText = (claim: unknown) => (typeof claim === 'string' ? claim : undefined);

export function FirebaseAuthProvider({ children }: { children: ReactNode }) {
  const state = useIdentityState();

  const value = useMemo<FirebaseAuthContextValue>(() => {
    const { token, claims, photoURL, memberClaims } = state;
    return {
      username: usernameOf(state),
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
  }, [state]);

  return <FirebaseAuthContext.Provider value={value}>{children}</FirebaseAuthContext.Provider>;
}

export function useFirebaseAuthContext(): FirebaseAuthContextValue {
  const value = useContext(FirebaseAuthContext);
  if (!value) throw new Error('useFirebaseAuthContext must be used within a FirebaseAuthProvider');
  return value;
}
