/** Nested texts. The key of a text is its path, joined by dots. */
export interface TextTable {
  readonly [name: string]: string | TextTable;
}

type KeysOf<Table, Prefix extends string = ''> = {
  [Name in keyof Table & string]: Table[Name] extends string
    ? `${Prefix}${Name}`
    : KeysOf<Table[Name], `${Prefix}${Name}.`>;
}[keyof Table & string];

/**
 * All English texts. Each table adds its own groups. If two groups have the same name, the code doesn't
 * compile.
 */
export interface EnglishTexts {}

export type TranslationKey = KeysOf<EnglishTexts>;

export type TextOptions = {
  readonly count?: number;
  readonly defaultValue?: string;
} & { readonly [placeholder: string]: string | number | undefined };

type TextAt<Table, Key> = Key extends keyof Table
  ? Table[Key]
  : Key extends `${infer Name}.${infer Rest}`
    ? Name extends keyof Table
      ? TextAt<Table[Name], Rest>
      : never
    : never;

type Trimmed<Text> = Text extends ` ${infer Rest}`
  ? Trimmed<Rest>
  : Text extends `${infer Rest} `
    ? Trimmed<Rest>
    : Text;

type PlaceholdersIn<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Trimmed<Name> | PlaceholdersIn<Rest>
  : never;

type Values<Name extends string> = [Name] extends [never]
  ? [values?: TextOptions]
  : [values: TextOptions & { readonly [Each in Name]: string | number | undefined }];

/** Arguments of `t` after the key: a value for each placeholder in the text. */
export type ValuesFor<Key> = Key extends TranslationKey
  ? Values<PlaceholdersIn<TextAt<EnglishTexts, Key>>>
  : never;

/** British texts for an English table. Keys that are missing here use the English text. */
export type BritishTexts<Table> = {
  readonly [Name in keyof Table]?: Table[Name] extends string ? string : BritishTexts<Table[Name]>;
};
