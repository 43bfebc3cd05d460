/** What is given up on purpose is neither reported nor, by then, told to anybody. */
export const memberGone = Object.assign(new Error('AbortError: The member has gone'), { name: 'AbortError' });

/**
 * What a member begins ends with that member. Their store hands its scope to every thunk and every request: once it has
 * ended, they send nothing, get no token, and no longer wait for an answer. What was sent by then still arrives.
 */
export function createMemberScope() {
  const endings = new Set<() => unknown>();
  let hasEnded = false;
  let member: unknown;

  /** Returns how to do without it. */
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
    /** Raises `memberGone` as soon as the member has left. */
    hear: <Answer>(ask: () => Promise<Answer>) =>
      new Promise<Answer>((resolve, reject) => {
        const stop = onEnd(() => reject(memberGone));
        if (!hasEnded) ask().then(resolve, reject).finally(stop);
      }),
    /** Raises `memberGone` when somebody else is signed in by now: another tab may have been first. */
    confirm(username: unknown) {
      member ??= username;
      if (hasEnded || username !== member) throw memberGone;
    },
  };
}

export type MemberScope = ReturnType<typeof createMemberScope>;

/** A thunk for what has to end with the member whose `dispatch` it is. It returns how to do without. */
export const endWithMember = (ending: () => unknown) => (_: unknown, __: unknown, scope: unknown) =>
  (scope as MemberScope).onEnd(ending);

/** The same for an answer that no service client waits for. It raises `memberGone` once the member has left. */
export const hearForMember =
  <Answer>(ask: () => Promise<Answer>) =>
  (_: unknown, __: unknown, scope: unknown) =>
    (scope as MemberScope).hear(ask);
