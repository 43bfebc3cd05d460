import { createContext, use, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { closeAllDialogs } from '~/platform/dialogs';
import { loadIdentityKit, signOut, subscribeToIdentity, type IdentityReport } from '~/platform/identity';
import { hideToast } from '~/shared/messages/toasts';
import { persistor, store } from '~/store/store';

import { createReportReader, initialAuthState, usernameOf, type IdentityAuthState } from './auth-state';
import { endContact, forgetMemberAround } from './farewell';
import { lastMember, rememberMember } from './last-member';
import { hasStaffRole, type MemberClaimsState } from './member-claims';

interface IdentityOperations {
  signOut: () => Promise<void>;
  /** Rejects with the error of the identity service, which has a `code`. */
  sendPasswordResetEmail: (email: string) => Promise<void>;
  linkEmailCredential: (email: string, password: string) => Promise<unknown>;
}

interface FirebaseAuthContextValue extends MemberClaimsState, IdentityOperations {
  username?: string;
  email?: string;
  photoURL: string | null;
  hasStaffRole: boolean;
  /** The member's own store. The next member gets a new one. */
  store: typeof store.present;
  /**
   * Returns the header for requests outside the service clients, such as images. Throws if nobody is signed
   * in.
   *
   * Right after the start, returns `undefined`, because the token is still being read. Once it is there, the
   * context provides a new function.
   */
  getAuthorizationHeader: () => { Authorization: string } | undefined;
}

const FirebaseAuthContext = createContext<FirebaseAuthContextValue | null>(null);

const untilDrawn = () => new Promise((resolve) => setTimeout(resolve));

interface Shown {
  state: IdentityAuthState;
  store: typeof store.present;
}

/**
 * Returns functions that follow the identity service and sign the member out. Each member gets their own
 * store.
 */
function createSession(lastMemberState: IdentityAuthState, setShown: (shown: Shown) => void) {
  let shownMember = usernameOf(lastMemberState);
  let lastReport: IdentityReport = null;
  let isLeaving = false;

  const show = (state: IdentityAuthState) => {
    shownMember = usernameOf(state);
    setShown({ state, store: store.present });
  };
  /**
   * Loads this member's saved state, and clears what is left of the previous member. That one may have been
   * signed out in another tab.
   */
  async function switchMember(username: string | undefined) {
    // If this fails, the member can use the app all the same.
    await (await persistor).belongTo(username).catch(() => undefined);
    // Cleans up after a log-out that was interrupted.
    if (username === undefined && shownMember === undefined) endContact();
    if (shownMember === undefined || shownMember === username) return;
    show(initialAuthState);
    closeAllDialogs();
    hideToast();
    await untilDrawn();
    await forgetMemberAround();
  }
  const read = createReportReader((next) => {
    show(next);
    rememberMember(next);
  }, switchMember);

  return {
    follow: () =>
      subscribeToIdentity((report) => {
        lastReport = report;
        // The sign-out is complete. Later reports are about the next member, even if `signOut` is still
        // running.
        if (!report) isLeaving = false;
        // Ignores new tokens during a log-out. They would show the member as signed in again.
        if (!report || !isLeaving) void read(report);
      }),
    async signOut() {
      isLeaving = true;
      void read(null);
      try {
        await signOut();
      } catch (error) {
        void read(lastReport);
        throw error;
      } finally {
        isLeaving = false;
      }
    },
  };
}

/** Returns the member of the last start at first, and then the one that the identity service reports. */
function useIdentityState() {
  const last = use(lastMember);
  const [shown, setShown] = useState<Shown>(() => ({ state: last, store: store.present }));
  const [session] = useState(() => createSession(last, setShown));
  useEffect(() => session.follow(), [session]);
  return { ...shown, signOut: session.signOut };
}

const operations = {
  sendPasswordResetEmail: async (email: string) => (await loadIdentityKit()).sendPasswordResetEmail(email),
  linkEmailCredential: async (email: string, password: string) =>
    (await loadIdentityKit()).linkEmail(email, password),
};

const asText = (claim: unknown) => (typeof claim === 'string' ? claim : undefined);

export function FirebaseAuthProvider({ children }: { children: ReactNode }) {
  const { state, store: ownStore, signOut } = useIdentityState();

  const value = useMemo<FirebaseAuthContextValue>(() => {
    const { token, claims, photoURL, memberClaims } = state;
    return {
      username: usernameOf(state),
      email: asText(claims?.email),
      photoURL,
      ...memberClaims,
      hasStaffRole: hasStaffRole(claims ?? undefined),
      ...operations,
      signOut,
      store: ownStore,
      getAuthorizationHeader: () => {
        if (!claims) throw new Error('No current user found');
        return token ? { Authorization: `Bearer ${token}` } : undefined;
      },
    };
  }, [state, ownStore, signOut]);

  return <FirebaseAuthContext.Provider value={value}>{children}</FirebaseAuthContext.Provider>;
}

export function useFirebaseAuthContext(): FirebaseAuthContextValue {
  const value = useContext(FirebaseAuthContext);
  if (!value) throw new Error('useFirebaseAuthContext must be used within a FirebaseAuthProvider');
  return value;
}
