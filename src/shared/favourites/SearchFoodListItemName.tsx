import { DSText } from 'design-system';
import { memo } from 'react';

import { splitTextByQuery } from './split-text-by-query';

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
