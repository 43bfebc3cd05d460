/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { collection } from './collection.ts';
import { openDatabase, transaction } from './database.ts';

const notes = collection<{ id: string; text: string }>('note');

test('a transaction that fills the disk saves nothing, and works once there is room again', () => {
  const database = openDatabase(':memory:');
  database.exec('PRAGMA max_page_count = 10');
  const keepMuch = () => {
    for (let id = 0; id < 10; id += 1) notes(database).save({ id: String(id), text: 'x'.repeat(9000) });
  };
  expect(() => transaction(database, keepMuch)).toThrow('full');
  database.exec('PRAGMA max_page_count = 1000');
  expect(notes(database).all()).toEqual([]);
  transaction(database, keepMuch);
  expect(notes(database).all()).toHaveLength(10);
});

test('a file that can only be read is refused when it is opened, not when the first change fails', () => {
  const folder = mkdtempSync(join(tmpdir(), 'database-'));
  const file = join(folder, 'data.sqlite');
  const database = openDatabase(file);
  expect(() => openDatabase(`file:${file}?mode=ro`)).toThrow('readonly');
  database.close();
  rmSync(folder, { recursive: true });
});
