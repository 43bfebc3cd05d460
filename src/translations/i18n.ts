import { getPhoneLocale } from '~/platform/locale';

import { tables } from './tables';
import type { TextOptions, TextTable, TranslationKey, ValuesFor } from './types';

// Inserted values may contain placeholders themselves. Without a limit, a value that contains its own
// placeholder would cause an endless loop.
const MOST_REPLACEMENTS = 100;
const PLACEHOLDER = /\{\{\s*([^{}]*?)\s*\}\}/;

export const language = getPhoneLocale().languageTag ?? 'en';

function tablesFor(tag: string): TextTable[] {
  const names = new Set([tag, tag.split('-')[0] ?? tag, 'en']);
  return [...names].map((name) => tables[name]).filter((table) => table !== undefined);
}

function textAt(table: TextTable, key: string): string | undefined {
  let place: string | TextTable | undefined = table;
  for (const name of key.split('.')) {
    if (typeof place !== 'object') return undefined;
    place = place[name];
  }
  return typeof place === 'string' ? place : undefined;
}

function findText(key: string, count: number | undefined): string | undefined {
  const keys = count === undefined || count === 1 ? [key] : [`${key}_plural`, key];
  for (const table of tablesFor(language)) {
    for (const candidate of keys) {
      const text = textAt(table, candidate);
      if (text !== undefined) return text;
    }
  }
  return undefined;
}

function fillPlaceholders(text: string, options: TextOptions): string {
  let filled = text;
  for (let done = 0; done < MOST_REPLACEMENTS; done += 1) {
    const found = PLACEHOLDER.exec(filled);
    if (!found) break;
    const value = String(options[found[1] ?? ''] ?? '');
    filled = filled.slice(0, found.index) + value + filled.slice(found.index + found[0].length);
  }
  return filled;
}

/**
 * Returns the text for a key in the app's language. Without a text, returns `defaultValue` or the key itself.
 */
export function t<Key extends TranslationKey>(key: Key, ...[options]: ValuesFor<Key>): string {
  return translateDynamicKey(key, options);
}

/** Returns the text for a key that contains a value from a service. Such a key may have no text. */
export function translateDynamicKey(key: string, options: TextOptions = {}): string {
  const name = key.replace(/^translation:/, '');
  return fillPlaceholders(findText(name, options.count) ?? options.defaultValue ?? name, options);
}
