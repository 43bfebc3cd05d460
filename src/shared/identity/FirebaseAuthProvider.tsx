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

interface Shown {
  state: IdentityAuthState;
  store: typeof store.present;
}

/** Follows the identity service, and gives each member a store of their own. */
function createSession(lastMemberState: IdentityAuthState, setShown: (shown: Shown) => void) {
  let shownMember = usernameOf(lastMemberState);
  let lastReport: IdentityReport = null;
  let isLeaving = false;

  const show = (state: IdentityAuthState) => {
    shownMember = usernameOf(state);
    setShown({ state, store: store.present });
  };
  /** It may have been another tab that signed the former member out. */
  async function makeWayFor(username: string | undefined) {
    // Where it fails the member goes on all the same.
    await (await persistor).belongTo(username).catch(() => undefined);
    // A log-out that was cut short has left them.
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
  }, makeWayFor);

  return {
    follow: () =>
      subscribeToIdentity((report) => {
        lastReport = report;
        // Whoever comes after that is the next member, also while the log-out still tidies up.
        if (!report) isLeaving = false;
        // A new token would bring back who has just pressed “Log out”.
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

/** The member of the last start at once, then whom the identity service reports. */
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
