export interface TextPart {
  text: string;
  isMatch: boolean;
}

/** Splits a text before and after each match of the search term. Ignores case. */
export function splitTextByQuery(text: string, query: string): TextPart[] {
  if (!query) return [{ text, isMatch: false }];
  const wanted = query.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
  return text
    .split(new RegExp(`(${wanted})`, 'i'))
    .map((part, index) => ({ text: part, isMatch: index % 2 === 1 }))
    .filter((part) => part.text);
}
