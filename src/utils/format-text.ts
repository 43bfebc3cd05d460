export const CapitalizeString = (value: unknown): string =>
  typeof value === 'string' ? value.charAt(0).toUpperCase() + value.slice(1) : '';

/** Returns a text such as "apples, pears, & plums", or `undefined` for an empty list. */
export function commaSeparatedListBuilder(entries: readonly string[], lower = false): string | undefined {
  const words = lower ? entries.map((entry) => entry.toLowerCase()) : entries;
  if (words.length < 2) return words[0];
  return `${words.slice(0, -1).join(', ')}, & ${words.at(-1)}`;
}

export const simpleStripHtmlTags = (value: unknown): string =>
  typeof value === 'string' ? value.replace(/<\/?[^>]+(>|$)/g, '') : '';
