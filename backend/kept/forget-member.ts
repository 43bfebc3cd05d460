import { communityItems, removeCommunityItem } from './community.ts';
import { transaction, type Database } from './database.ts';
import { members } from './members.ts';

/** Deletes the member with every entry, of whatever kind, that names them as its `username`. */
export function forgetMember(database: Database, username: string): void {
  transaction(database, () => {
    for (const item of communityItems(database).all({ username })) removeCommunityItem(database, item);
    const tables = database.prepare(`SELECT name FROM sqlite_master WHERE type = 'table'`).all();
    for (const { name } of tables) {
      database.prepare(`DELETE FROM "${name}" WHERE document ->> '$.username' = ?`).run(username);
    }
    members(database).remove({ id: username });
  });
  // Until then the latest writes, the member's among them, stand in a file of their own.
  database.exec('PRAGMA wal_checkpoint(TRUNCATE)');
}
