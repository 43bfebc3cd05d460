import { DSText } from 'design-system';
import { memo } from 'react';

interface Props {
  name: string;
  highlightInName?: string;
}

/** A name with the search term highlighted. */
export const SearchFoodListItemName = memo(function SearchFoodListItemName({ name, highlightInName }: Props) {
  return (
    <DSText typography="p3Regular" numberOfLines={2}>
      {highlightInName
        ? splitTextByQuery(name, highlightInName).map(({ text, isMatch }, index) => (
            <DSText key={index} typography={isMatch ? 'p3Regular' : 'p3Light'}>
              {text}
            </DSText>
          ))
        : name}
    </DSText>
  );
});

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
