const LONGEST_BOLD = 80;

/** Two small letters before the marks: neither "Hi." nor the point of an abbreviation ends a sentence. */
const FIRST_SENTENCE = /^.*?[a-z]{2}[.!?]+/;
const WHOLE_LINE = /^.*[a-z]{2}$/;

/** Takes off a short first sentence, which stands out in lists. */
export function splitTextByHighlightAndRegular(text: string, maxLength = LONGEST_BOLD) {
  const [boldText = ''] = FIRST_SENTENCE.exec(text) ?? WHOLE_LINE.exec(text) ?? [];
  if (boldText.length >= maxLength) return { boldText: '', regularText: text };
  return { boldText, regularText: text.slice(boldText.length) };
}

// A phone begins a sentence with a capital, also where that is a link.
const LINK = /((?:https?:\/\/|www\.)\S+)/i;

/** The text in pieces: every second one is a link. */
export const splitByLinks = (text: string): string[] => text.split(LINK);

export const toAddress = (link: string) => (/^www\./i.test(link) ? `http://${link}` : link);
