import { createAction } from '@reduxjs/toolkit';

/**
 * Restores the saved state, by root key. Slices merge it into their own state, and service clients restore
 * their cache from it.
 */
export const stateRestored = createAction<Partial<Record<string, object>>>('persistence/restored');

/** Resets the state of these root keys, because their restored data may break the app. */
export const rootKeysReset = createAction<readonly string[]>('persistence/rootKeysReset');
