import { DomUtils } from 'htmlparser2';

import { linesIn, linesOfText, type PageNode } from './page-text.ts';

/** Data about something on a page, such as a recipe or a step of it, with the properties that schema.org defines. */
export type Thing = Record<string, unknown>;

/** Websites write a single value with or without a list. */
export const listOf = (value: unknown): unknown[] =>
  Array.isArray(value) ? value : value === undefined || value === null ? [] : [value];

export const isThing = (value: unknown): value is Thing =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Returns the lines of a text. For anything else, returns none. */
export const linesOf = (value: unknown): string[] =>
  typeof value === 'string' || typeof value === 'number' ? linesOfText(String(value)) : [];

/** Returns the first text that isn't empty, as one line. */
export const firstText = (...values: unknown[]): string | undefined =>
  values
    .flatMap(listOf)
    .map((value) => linesOf(value).join(' '))
    .find(Boolean);

/** Returns all data on the page: the scripts with JSON-LD, then the elements with microdata about recipes. */
export const thingsOnPage = (page: PageNode[]): Thing[] => [
  ...DomUtils.findAll(
    ({ name, attribs }) => name === 'script' && /ld\+json/i.test(attribs.type ?? ''),
    page,
  ).flatMap((script) => thingsIn(parseJson(DomUtils.textContent(script)))),
  ...DomUtils.findAll(({ attribs }) => /schema\.org\/recipe$/i.test(attribs.itemtype ?? ''), page)
    .slice(0, MOST_RECIPES)
    .map(readElement),
];

/** Recipes that contain each other are read several times. */
const MOST_RECIPES = 20;
const MOST_LEVELS = 20;

function thingsIn(value: unknown, levels = MOST_LEVELS): Thing[] {
  if (levels === 0) return [];
  if (Array.isArray(value)) return value.flatMap((one) => thingsIn(one, levels - 1));
  return isThing(value) ? [value, ...thingsIn(Object.values(value), levels - 1)] : [];
}

/** Parses JSON with the mistakes that websites often make: comments around it, line breaks, \' and extra commas. */
function parseJson(text: string): unknown {
  const inner = text.replace('<![CDATA[', '').replace(']]>', '');
  const json = inner
    .slice(inner.search(/[[{]/), Math.max(inner.lastIndexOf(']'), inner.lastIndexOf('}')) + 1)
    .replace(/\s+/g, ' ')
    .replace(/\\'/g, "'")
    .replace(/,(?=\s*[\]}])/g, '');
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}

type PageElement = ReturnType<typeof DomUtils.findAll>[number];

/** Reads an element with microdata as if it were JSON-LD. */
function readElement(element: PageElement): Thing {
  const thing: Record<string, unknown[]> = { '@type': [element.attribs.itemtype] };
  const read = (node: PageNode) => {
    if (!DomUtils.isTag(node)) return;
    const isInnerThing = node.attribs.itemscope !== undefined;
    const names = node.attribs.itemprop?.split(/\s+/) ?? [];
    const value = names.length > 0 ? (isInnerThing ? readElement(node) : valueOf(node)) : undefined;
    for (const name of names) (thing[name] ??= []).push(value);
    if (!isInnerThing) node.children.forEach(read);
  };
  element.children.forEach(read);
  return thing;
}

const valueOf = (element: PageElement): string => {
  const { content, datetime, src, href } = element.attribs;
  const link = element.name === 'link' ? href : undefined;
  return content ?? datetime ?? src ?? link ?? linesIn([element]).join('\n');
};
