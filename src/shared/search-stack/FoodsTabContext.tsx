import { createContext, memo, type ReactNode } from 'react';

/** Which list of the Foods tab a recipe was found in, for analytics. */
export interface FoodsTabContextValue {
  railName?: string;
  railRank?: number;
  /** Its place in the list, from 0. */
  recipeRank?: number;
  foodsTabSource?: 'rail' | 'list';
}

const nowhere: FoodsTabContextValue = {};

export const FoodsTabContext = createContext(nowhere);

interface Props {
  value?: FoodsTabContextValue;
  children: ReactNode;
}

export const FoodsTabProvider = memo(function FoodsTabProvider({ value = nowhere, children }: Props) {
  return <FoodsTabContext value={value}>{children}</FoodsTabContext>;
});
