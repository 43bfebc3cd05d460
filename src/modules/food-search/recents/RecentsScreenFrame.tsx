import { DSScreen, DSSpacer, DSTopNavigation, DSGrid } from 'design-system';
import { useMemo, type ReactNode } from 'react';

import {
  defaultSearchScreenContextValue,
  SearchScreenProvider,
  type SearchScreenSettings,
} from '~/shared/search-stack/SearchScreenContext';
import { useAppNavigation } from '~/utils/navigation';

import { SearchScreenSearchBar } from '../frame/SearchScreenSearchBar';

interface Props {
  kind: 'recent-meals' | 'recent-foods';
  title: string;
  rightItem?: ReactNode;
  children: ReactNode;
}

/** The layout of the screens for recent meals and recent foods, with a search field. */
export function RecentsScreenFrame({ kind, title, rightItem, children }: Props) {
  const navigation = useAppNavigation();
  const settings = useMemo<SearchScreenSettings>(
    () => ({
      ...defaultSearchScreenContextValue,
      searchScreenVariant: kind === 'recent-meals' ? 'SearchRecentMeals' : 'SearchRecentFoods',
      searchBarPlaceholder: kind,
      showBarcodeButton: false,
      autoFocusInput: false,
    }),
    [kind],
  );
  return (
    <SearchScreenProvider navigationProps={settings}>
      <DSScreen
        scrollDisabled
        horizontalPadding={false}
        keyboardAvoidingBehavior="height"
        stickyHeader={
          <>
            <DSTopNavigation
              colorVariant="white"
              back={() => navigation.goBack()}
              title={title}
              rightItems={rightItem ? { defaultState: { items: [{ item: rightItem }] } } : undefined}
            />
            <SearchScreenSearchBar />
            <DSSpacer size={DSGrid[8]} orientation="column" />
          </>
        }
      >
        {children}
      </DSScreen>
    </SearchScreenProvider>
  );
}
