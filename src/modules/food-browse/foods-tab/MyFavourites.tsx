import myFoods from 'assets/images/favourites/my-foods.png';
import myRecipes from 'assets/images/favourites/my-recipes.png';
import { DSGrid, DSRow } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { FavouritesCard } from '~/shared/favourites/FavouritesCard';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const cards = [
  { name: 'my-foods', kind: 'foods', picture: myFoods, screen: 'MyFavouriteFoods' },
  { name: 'my-recipes', kind: 'meals', picture: myRecipes, screen: 'MyRecipes' },
] as const;

/** Cards that open the member's favourite foods and recipes. */
export function MyFavourites({ source }: { source: string }) {
  const navigation = useAppNavigation();
  return (
    <DSRow style={{ gap: DSGrid[12], padding: DSGrid[16] }}>
      {cards.map(({ name, kind, picture, screen }) => (
        <FavouritesCard
          key={name}
          title={t(`favourites.title-${kind}`)}
          accessibilityLabel={t(`favourites.card-label-${kind}`)}
          accessibilityHint={t(`favourites.card-hint-${kind}`)}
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
