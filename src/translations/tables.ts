import type { BritishTexts, TextTable } from './types';

export const tables: Record<string, TextTable> = {};

/**
 * Makes the texts of a table available to `t`. Each table calls this when it's loaded, together with the code
 * that uses it.
 */
export function addTexts<Table extends TextTable>(english: Table, british?: BritishTexts<Table>) {
  tables.en = { ...tables.en, ...english };
  tables['en-GB'] = { ...tables['en-GB'], ...(british as TextTable | undefined) };
}
