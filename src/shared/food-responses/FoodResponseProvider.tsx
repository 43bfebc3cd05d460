import { useState, type ReactNode } from 'react';

import type { FoodResponseType } from '~/domain/meal/food-responses';
import { selectResultsShippedAtDateUTRS } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

import { FoodResponseContext, type FoodResponseContextValue } from './food-response-context';
import { FoodResponseModal } from './FoodResponseModal';

const FIRST_TAB = 'blood-sugar';

interface Props extends Pick<FoodResponseContextValue, 'data' | 'scoredItem'> {
  hasNoData?: boolean;
  children: ReactNode;
}

/**
 * Contains the sheet that explains the member's responses. Its children can open the sheet with
 * `useFoodResponseContext`.
 */
export function FoodResponseProvider({ data, scoredItem, hasNoData = false, children }: Props) {
  const [isShown, setShow] = useState(false);
  const [selectedTab, setSelectedTab] = useState<FoodResponseType>(FIRST_TAB);
  const hasReceivedAllResults = useAppSelector(selectResultsShippedAtDateUTRS) !== undefined;

  const value = {
    data,
    scoredItem,
    hasNoData,
    hasReceivedAllResults,
    isShown,
    setShow,
    showModal(type?: FoodResponseType) {
      if (type) setSelectedTab(type);
      setShow(true);
    },
    hideModal() {
      setSelectedTab(FIRST_TAB);
      setShow(false);
    },
  };
  return (
    <FoodResponseContext value={value}>
      {children}
      <FoodResponseModal selectedTab={selectedTab} />
    </FoodResponseContext>
  );
}
