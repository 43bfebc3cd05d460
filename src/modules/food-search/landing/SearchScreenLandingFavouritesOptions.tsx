import myFoods from 'assets/images/favourites/my-foods.png';
import myRecipes from 'assets/images/favourites/my-recipes.png';
import { DSGrid, DSRow } from 'design-system';

import { FavouritesCard } from '~/shared/favourites/FavouritesCard';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

interface Props {
  shouldShowFoodsOnly?: boolean;
}

const options = [
  { name: 'recipes', picture: myRecipes, route: 'MyRecipes' },
  { name: 'foods', picture: myFoods, route: 'MyFavouriteFoods' },
] as const;

/** Cards that open the member's recipes and favourite foods. */
export function SearchScreenLandingFavouritesOptions({ shouldShowFoodsOnly = false }: Props) {
  const navigation = useSearchNavigation();
  const shown = options.filter(({ name }) => name === 'foods' || !shouldShowFoodsOnly);
  return (
    <DSRow style={{ gap: DSGrid[8] }}>
      {shown.map(({ name, picture, route }) => (
        <FavouritesCard
          key={name}
          title={t(`search-screen.favourites-ctas.${name}`)}
          picture={picture}
          onPress={() => navigation.push(route)}
        />
      ))}
    </DSRow>
  );
}
