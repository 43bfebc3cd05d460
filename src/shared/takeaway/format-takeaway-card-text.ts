/** Removes emoji codes from a text that a model wrote, and turns single line breaks into paragraphs. */
export const formatTakeawayCardText = (text: string): string =>
  text
    .replace(/:\w+:/g, '')
    .replace(/[ \t]+\n/g, '\n')
    .replace(/\s{2,}/g, ' ')
    .replace(/\n/g, '\n\n')
    .trim();
