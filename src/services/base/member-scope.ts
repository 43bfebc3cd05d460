/**
 * Ends requests of a member who has signed out. "AbortError" marks it as a cancellation, so it doesn't count
 * as a network error.
 */
export const memberSignedOut = Object.assign(new Error('AbortError: The member has signed out'), {
  name: 'AbortError',
});

/**
 * Creates a scope that ends a member's work when they sign out. The store passes it to all thunks and
 * requests. Once it has ended, requests aren't sent, get no token, and don't wait for responses. Requests
 * that were sent earlier still reach the server.
 */
export function createMemberScope() {
  const endings = new Set<() => unknown>();
  let hasEnded = false;
  let member: unknown;

  /**
   * Calls `ending` when the scope ends, or now if it has ended already. Returns a function that cancels this.
   */
  const onEnd = (ending: () => unknown) => {
    if (hasEnded) ending();
    else endings.add(ending);
    return () => void endings.delete(ending);
  };
  return {
    onEnd,
    end() {
      hasEnded = true;
      endings.forEach((ending) => ending());
      endings.clear();
    },
    /** Waits for a response. Rejects with `memberSignedOut` as soon as the scope ends. */
    hear: <Answer>(ask: () => Promise<Answer>) =>
      new Promise<Answer>((resolve, reject) => {
        const stop = onEnd(() => reject(memberSignedOut));
        if (!hasEnded) ask().then(resolve, reject).finally(stop);
      }),
    /**
     * Throws `memberSignedOut` if the scope has ended, or if another member is signed in by now, for example in
     * another tab.
     */
    confirm(username: unknown) {
      member ??= username;
      if (hasEnded || username !== member) throw memberSignedOut;
    },
  };
}

export type MemberScope = ReturnType<typeof createMemberScope>;

/** A thunk that calls `ending` when the member signs out. It returns a function that cancels this. */
export const endWithMember = (ending: () => unknown) => (_: unknown, __: unknown, scope: unknown) =>
  (scope as MemberScope).onEnd(ending);

/**
 * A thunk that waits for the response to a request without a service client. Rejects with `memberSignedOut` if the
 * member signs out.
 */
export const awaitForMember =
  <Answer>(ask: () => Promise<Answer>) =>
  (_: unknown, __: unknown, scope: unknown) =>
    (scope as MemberScope).hear(ask);
