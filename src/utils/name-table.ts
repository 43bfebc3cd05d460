/** Returns an object in which each value equals its key: `nameTable('Home')` gives `{ Home: 'Home' }`. */
export const nameTable = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };
