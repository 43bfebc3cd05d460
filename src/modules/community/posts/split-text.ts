const LONGEST_BOLD = 80;

/**
 * Two lower-case letters must come before the punctuation, so that "Hi." or "e.g." doesn't count as a
 * sentence.
 */
const FIRST_SENTENCE = /^.*?[a-z]{2}[.!?]+/;
const WHOLE_LINE = /^.*[a-z]{2}$/;

/** Splits off a short first sentence, which lists show in bold. */
export function splitTextByHighlightAndRegular(text: string, maxLength = LONGEST_BOLD) {
  const [boldText = ''] = FIRST_SENTENCE.exec(text) ?? WHOLE_LINE.exec(text) ?? [];
  if (boldText.length >= maxLength) return { boldText: '', regularText: text };
  return { boldText, regularText: text.slice(boldText.length) };
}

// Ignores case, because phones capitalise the first letter of a sentence, even in a link.
const LINK = /((?:https?:\/\/|www\.)\S+)/i;

/** Splits a text at its links. The pieces with an odd index are the links. */
export const splitByLinks = (text: string): string[] => text.split(LINK);

export const toAddress = (link: string) => (/^www\./i.test(link) ? `http://${link}` : link);
