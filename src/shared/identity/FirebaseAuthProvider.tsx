import { createContext, use, useContext, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';

import { closeAllDialogs } from '~/platform/dialogs';
import { loadIdentityKit, subscribeToIdentity } from '~/platform/identity';
import { hideToast } from '~/shared/messages/toasts';
import { persistor, store } from '~/store/store';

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
  /** Ends with the member. */
  store: typeof store.present;
  /**
   * For requests made outside the service clients, as an image with headers. Right after the start the member
   * is known, but the token is still being read: then there is none, and a new function follows with it.
   */
  getAuthorizationHeader: () => { Authorization: string } | undefined;
}

const FirebaseAuthContext = createContext<FirebaseAuthContextValue | null>(null);

const untilDrawn = () => new Promise((resolve) => setTimeout(resolve));

/** The member of the last start at once, then whom the identity service reports; each with the store of their own. */
function useIdentityState() {
  const last = use(lastMember);
  const [shown, setShown] = useState(() => ({ state: last, store: store.present }));
  const shownMember = useRef(usernameOf(last));

  useEffect(() => {
    const show = (state: IdentityAuthState) => {
      shownMember.current = usernameOf(state);
      setShown({ state, store: store.present });
    };
    /** It may have been another tab that signed the former member out. */
    async function makeWayFor(username: string | undefined) {
      // Where it fails the member goes on all the same.
      await (await persistor).belongTo(username).catch(() => undefined);
      if (shownMember.current === undefined || shownMember.current === username) return;
      show(initialAuthState);
      closeAllDialogs();
      hideToast();
      await untilDrawn();
      await forgetMemberAround();
    }
    const read = createReportReader((next) => {
      show(next);
      rememberMember(next);
    }, makeWayFor);
    return subscribeToIdentity(read);
  }, []);

  const operations = useMemo<IdentityOperations>(
    () => ({
      signOut: async () => {
        try {
          await (await loadIdentityKit()).signOut();
        } catch (error) {
          // Whoever can't leave needs a store that works.
          setShown(({ state }) => ({ state, store: store.present }));
          throw error;
        }
      },
      sendPasswordResetEmail: async (email) => (await loadIdentityKit()).sendPasswordResetEmail(email),
      linkEmailCredential: async (email, password) => (await loadIdentityKit()).linkEmail(email, password),
    }),
    [],
  );
  return { ...shown, operations };
}

const asText = (claim: unknown) => (typeof claim === 'string' ? claim : undefined);

export function FirebaseAuthProvider({ children }: { children: ReactNode }) {
  const { state, store: ownStore, operations } = useIdentityState();

  const value = useMemo<FirebaseAuthContextValue>(() => {
    const { token, claims, photoURL, memberClaims } = state;
    return {
      username: usernameOf(state),
      email: asText(claims?.email),
      photoURL,
      ...memberClaims,
      hasStaffRole: hasStaffRole(claims ?? undefined),
      ...operations,
      store: ownStore,
      getAuthorizationHeader: () => {
        if (!claims) throw new Error('No current user found');
        return token ? { Authorization: `Bearer ${token}` } : undefined;
      },
    };
  }, [state, ownStore, operations]);

  return <FirebaseAuthContext.Provider value={value}>{children}</FirebaseAuthContext.Provider>;
}

export function useFirebaseAuthContext(): FirebaseAuthContextValue {
  const value = useContext(FirebaseAuthContext);
  if (!value) throw new Error('useFirebaseAuthContext must be used within a FirebaseAuthProvider');
  return value;
}
