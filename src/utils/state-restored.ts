import { createAction } from '@reduxjs/toolkit';

/** The saved state, by root key. Slices lay its fields over their own; service clients take their cache from it. */
export const stateRestored = createAction<Partial<Record<string, object>>>('persistence/restored');

/** Empties the root keys named: what was restored there may be what breaks the app. */
export const stateDoubted = createAction<readonly string[]>('persistence/doubted');
