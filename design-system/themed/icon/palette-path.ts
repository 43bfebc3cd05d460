import type { DSTheme } from '../theme/DSThemeProvider';

type PathIn<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string ? Key : `${Key}.${PathIn<Group[Key]>}`;
}[keyof Group & string];

/** Path to a colour in the palette, such as "typography.default". */
export type PalettePath = Exclude<PathIn<DSTheme['palette']>, 'mode'>;

export function getPropertyValue(palette: DSTheme['palette'], path: PalettePath) {
  const value = path
    .split('.')
    .reduce<unknown>((group, key) => (group as Record<string, unknown> | undefined)?.[key], palette);
  return value as string | undefined;
}

/** Returns the paths to all colours in a palette, or in a part of one. */
export const getPropertyPaths = (group: object): string[] =>
  Object.entries(group).flatMap(([key, value]: [string, unknown]) =>
    typeof value === 'object' && value ? getPropertyPaths(value).map((path) => `${key}.${path}`) : [key],
  );
