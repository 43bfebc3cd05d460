import { collection } from './collection.ts';

/** A chat channel that a member wants no notifications of. */
export const mutedChannels = collection<{ id: string; username: string }>('muted_channel', ['username']);
