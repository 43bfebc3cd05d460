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

/** What `t` is given besides the key: a value for each placeholder of its text. */
export type ValuesFor<Key> = Key extends TranslationKey
  ? Values<PlaceholdersIn<TextAt<EnglishTexts, Key>>>
  : never;

/** What a British file may hold: the same families and keys as the English one, each of them optional. */
export type BritishTexts<Table> = {
  readonly [Name in keyof Table]?: Table[Name] extends string ? string : BritishTexts<Table[Name]>;
};
