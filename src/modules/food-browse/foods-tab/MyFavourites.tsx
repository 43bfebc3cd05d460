import myFoods from 'assets/images/favourites/my-foods.png';
import myRecipes from 'assets/images/favourites/my-recipes.png';
import { DSGrid, DSRow } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { FavouritesCard } from '~/shared/favourites/FavouritesCard';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const cards = [
  { name: 'my-foods', title: 'favourites.title-foods', picture: myFoods, screen: 'MyFavouriteFoods' },
  { name: 'my-recipes', title: 'favourites.title-meals', picture: myRecipes, screen: 'MyRecipes' },
] as const;

/** The ways to what the member keeps. */
export function MyFavourites({ source }: { source: string }) {
  const navigation = useAppNavigation();
  return (
    <DSRow style={{ gap: DSGrid[12], padding: DSGrid[16] }}>
      {cards.map(({ name, title, picture, screen }) => (
        <FavouritesCard
          key={name}
          title={t(title)}
          picture={picture}
          onPress={() => {
            analyticsService.track({ type: 'favourites_tapped', name, source });
            navigation.navigate('SearchStack', { screen, flow: 'my-favourites' });
          }}
        />
      ))}
    </DSRow>
  );
}
