/** Families of texts, nested under names; the key of a text is its path joined by dots. */
export interface TextTable {
  readonly [name: string]: string | TextTable;
}

type KeysOf<Table, Prefix extends string = ''> = {
  [Name in keyof Table & string]: Table[Name] extends string
    ? `${Prefix}${Name}`
    : KeysOf<Table[Name], `${Prefix}${Name}.`>;
}[keyof Table & string];

/** All families there are. Each table adds its own; two of the same name don't compile. */
export interface EnglishTexts {}

export type TranslationKey = KeysOf<EnglishTexts>;

/** What a British file may hold: the same families and keys as the English one, each of them optional. */
export type BritishTexts<Table> = {
  readonly [Name in keyof Table]?: Table[Name] extends string ? string : BritishTexts<Table[Name]>;
};
