import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useLazyGetCustomRecipesQuery } from '~/services/recipe-controller/endpoints';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { isFavouriteRecipe } from '~/shared/favourites/favourite-recipes';
import type { Query } from '~/shared/lists/Loaded';
import { useNetworkErrorMessage } from '~/shared/messages/use-message';
import { useAppNavigation } from '~/utils/navigation';
import { useSecondChance } from 'design-system/base/second-chance';

/** The member's own recipes, read anew whenever the screen comes into view. Those known stay meanwhile. */
export function useMyRecipes() {
  const [getPage] = useLazyGetCustomRecipesQuery({ selectFromResult: () => ({}) });
  const navigation = useAppNavigation();
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  const [recipes, setRecipes] = useState<readonly CustomRecipe[]>([]);
  const [status, setStatus] = useState<'loading' | 'complete' | 'failed'>('loading');
  /** Only the newest reading counts. */
  const reading = useRef(0);

  const read = useCallback(async () => {
    reading.current += 1;
    const own = reading.current;
    setStatus('loading');
    const found: CustomRecipe[] = [];
    for (let page = 1; ; page += 1) {
      const { data } = await getPage({ page }, true);
      if (reading.current !== own) return;
      if (!data) {
        setStatus('failed');
        // They are also read again when the member has gone on from here.
        if (navigation.isFocused()) displayNetworkErrorMessage();
        return;
      }
      if (data.length === 0) break;
      found.push(...data.filter(isFavouriteRecipe));
      setRecipes((known) => (found.length > known.length ? [...found] : known));
    }
    setRecipes(found);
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

  const forget = useCallback(
    (id: string) => setRecipes((known) => known.filter((recipe) => recipe.id !== id)),
    [],
  );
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
