import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useLazyGetCustomRecipesQuery } from '~/services/recipe-controller/endpoints';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { isFavouriteRecipe } from '~/shared/favourites/favourite-recipes';
import type { Query } from '~/shared/lists/Loaded';
import { useNetworkErrorMessage } from '~/shared/messages/use-message';
import { useAppNavigation } from '~/utils/navigation';
import { useSecondChance } from 'design-system/base/second-chance';

/**
 * Returns the member's recipes. They are loaded again each time the screen comes into focus. Meanwhile, the
 * known ones stay.
 */
export function useMyRecipes() {
  const [getPage] = useLazyGetCustomRecipesQuery({ selectFromResult: () => ({}) });
  const navigation = useAppNavigation();
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  const [recipes, setRecipes] = useState<readonly CustomRecipe[]>([]);
  const [status, setStatus] = useState<'loading' | 'complete' | 'failed'>('loading');
  /** Number of the latest load. Earlier loads stop when it changes. */
  const reading = useRef(0);
  /** Recipes that the latest load has found so far. */
  const found = useRef<readonly CustomRecipe[]>([]);

  const read = useCallback(async () => {
    reading.current += 1;
    const own = reading.current;
    setStatus('loading');
    found.current = [];
    for (let page = 1; ; page += 1) {
      const { data } = await getPage({ page }, true);
      if (reading.current !== own) return;
      if (!data) {
        setStatus('failed');
        // A retry can also run while another screen is open.
        if (navigation.isFocused()) displayNetworkErrorMessage();
        return;
      }
      if (data.length === 0) break;
      const more = [...found.current, ...data.filter(isFavouriteRecipe)];
      found.current = more;
      setRecipes((known) => (more.length > known.length ? more : known));
    }
    setRecipes(found.current);
    setStatus('complete');
  }, [getPage, navigation, displayNetworkErrorMessage]);

  useFocusEffect(
    useCallback(() => {
      void read();
      return () => {
        reading.current += 1;
      };
    }, [read]),
  );

  const forget = useCallback((id: string) => {
    const isOther = (recipe: CustomRecipe) => recipe.id !== id;
    found.current = found.current.filter(isOther);
    setRecipes((known) => known.filter(isOther));
  }, []);
  const hasFailed = status === 'failed';
  const refetch = () => void read();
  useSecondChance(hasFailed, refetch);
  const query: Query<typeof recipes> = {
    currentData: status === 'complete' || recipes.length > 0 ? recipes : undefined,
    isFetching: status === 'loading',
    error: hasFailed || undefined,
    refetch,
  };
  return { query, forget };
}
