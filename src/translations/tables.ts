import type { BritishTexts, TextTable } from './types';

export const tables: Record<string, TextTable> = {};

/** Makes a table's texts known to `t`. Every table does so when it is loaded, which is with the code that names it. */
export function addTexts<Table extends TextTable>(english: Table, british?: BritishTexts<Table>) {
  tables.en = { ...tables.en, ...english };
  tables['en-GB'] = { ...tables['en-GB'], ...(british as TextTable | undefined) };
}
