import { settings } from '~/platform/settings';

import { isSetMealType, type SetMealType } from './set-meal-type';

/** Links with the id in their path, such as `open-meal/1`. */
const pathsWithId = [
  'open-recipe',
  'open-custom-recipe',
  'open-meal',
  'community-group',
  'community-post',
  'community-comment',
] as const;

const pathsWithIdInQuery = ['open-food-details', 'could-not-score-food', 'open-intercom-article'] as const;

const pathsAlone = [
  'open-do-blood-test',
  'open-reflect-biology',
  'open-meal-planning',
  'open-community',
  'open-intercom-chat',
  'open-intercom-home',
  'open-intercom-messages',
  'community-chat',
  'start-checkin',
  'meet-jiv',
  'kiv-freemium',
  'kiv-classic',
] as const;

type PathWithId = (typeof pathsWithId)[number] | (typeof pathsWithIdInQuery)[number];

/** A link to a place in the app. `path` decides which other fields there are. */
export type DeepLink =
  | { path: 'open-timeline-task'; event_key: string }
  | { path: 'open-timeline-set-meal'; set_meal_type: SetMealType }
  | { path: 'open-screen'; screen_name: string }
  | { path: 'open-check-blood-sugar-sensor'; initialMode?: number; holdingEnabled?: true }
  | { path: 'open-recipe' | 'open-custom-recipe'; id: string; recipe_name?: string }
  | { path: Exclude<PathWithId, 'open-recipe' | 'open-custom-recipe'>; id: string }
  | { path: 'community'; utm_source?: string; utm_campaign?: string; utm_medium?: string }
  | { path: (typeof pathsAlone)[number] };

const isOneOf = <Word extends string>(words: readonly Word[], word: string): word is Word =>
  (words as readonly string[]).includes(word);

interface Address {
  segments: string[];
  query: URLSearchParams;
}

/**
 * Splits an address into its path and query. Doesn't use `URL`, because phones and browsers disagree on the
 * host of "kiv://open-meal/1". In `kiv` addresses, the path begins right after the slashes.
 */
function parseAddress(text: string): Address | undefined {
  const [, scheme, host, path, query] =
    /^([a-z][a-z\d+.-]*):\/\/([^/?#]*)([^?#]*)(?:\?([^#]*))?/i.exec(text) ?? [];
  if (scheme === undefined) return undefined;
  const place = (path ?? '').replace(/^\/(mobile-app\/)?/, '');
  const isOwnScheme = scheme.toLowerCase() === 'kiv';
  return {
    segments: (isOwnScheme ? `${host}/${place}` : place).split('/'),
    query: new URLSearchParams(query),
  };
}

function readWholeNumber(text: string | undefined): number | undefined {
  const number = Number.parseInt(text ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
}

/**
 * Returns the place to which an address links. Returns `undefined` if the path is unknown or a required field
 * is missing.
 */
export function getDeeplinkFromUrl(url: string): DeepLink | undefined {
  const address = parseAddress(url);
  if (!address) return undefined;
  const [path = '', idInPath] = address.segments;
  const read = (key: string) => address.query.get(key) ?? undefined;

  if (isOneOf(pathsAlone, path)) return { path };
  if (isOneOf(pathsWithIdInQuery, path)) {
    const id = read('id');
    return id ? { path, id } : undefined;
  }
  if (isOneOf(pathsWithId, path)) {
    const id = read('id') ?? idInPath;
    if (!id) return undefined;
    const isRecipe = path === 'open-recipe' || path === 'open-custom-recipe';
    return isRecipe ? { path, id, recipe_name: read('recipe_name') } : { path, id };
  }
  switch (path) {
    case 'open-timeline-task': {
      const event_key = read('event_key');
      return event_key ? { path, event_key } : undefined;
    }
    case 'open-timeline-set-meal': {
      const set_meal_type = read('set_meal_type') ?? '';
      return isSetMealType(set_meal_type) ? { path, set_meal_type } : undefined;
    }
    case 'screens':
    case 'open-screen': {
      const screen_name = read('screen_name');
      return screen_name ? { path: 'open-screen', screen_name } : undefined;
    }
    case 'open-check-blood-sugar-sensor':
      return {
        path,
        initialMode: readWholeNumber(read('initialMode')),
        // Any text counts as true, even "false".
        holdingEnabled: read('holdingEnabled') ? true : undefined,
      };
    case 'community':
      return {
        path,
        utm_source: read('utm_source'),
        utm_campaign: read('utm_campaign'),
        utm_medium: read('utm_medium'),
      };
    default:
      return undefined;
  }
}

/** Returns the web address that opens a place in the app, for reminders and shared links. */
export function getUrlFromDeepLink({ path, ...fields }: DeepLink): string {
  const pairs = new URLSearchParams();
  let base = `${settings.appLinkHost}/mobile-app/${path}`;
  for (const [key, value] of Object.entries(fields)) {
    if (value === undefined) continue;
    if (key === 'id' && isOneOf(pathsWithId, path)) base += `/${value}`;
    else pairs.append(key, String(value));
  }
  const query = pairs.toString();
  return query ? `${base}?${query}` : base;
}
