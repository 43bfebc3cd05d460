/** @jest-environment node */
import { collection } from './collection.ts';
import { openDatabase, transaction } from './database.ts';

const notes = collection<{ id: string; text: string }>('note');

test('once a full disk has room again all goes on, and nothing is there by half', () => {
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
