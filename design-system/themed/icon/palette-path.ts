import type { DSTheme } from '../theme/DSThemeProvider';

type PathIn<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string ? Key : `${Key}.${PathIn<Group[Key]>}`;
}[keyof Group & string];

/** From the palette's root to one of its colours, such as "typography.default". */
export type PalettePath = Exclude<PathIn<DSTheme['palette']>, 'mode'>;

export function getPropertyValue(palette: DSTheme['palette'], path: PalettePath) {
  const value = path
    .split('.')
    .reduce<unknown>((group, key) => (group as Record<string, unknown> | undefined)?.[key], palette);
  return value as string | undefined;
}

/** The ways to all colours of a group, or of a palette. */
export const getPropertyPaths = (group: object): string[] =>
  Object.entries(group).flatMap(([key, value]: [string, unknown]) =>
    typeof value === 'object' && value ? getPropertyPaths(value).map((path) => `${key}.${path}`) : [key],
  );
