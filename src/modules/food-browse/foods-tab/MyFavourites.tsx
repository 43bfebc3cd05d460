import myFoods from 'assets/images/favourites/my-foods.png';
import myRecipes from 'assets/images/favourites/my-recipes.png';
import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSImage,
  DSRoundButton,
  DSRow,
  DSText,
  Touchable,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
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
    <DSRow style={styles.row}>
      {cards.map(({ name, title, picture, screen }) => (
        <Touchable
          key={name}
          accessibilityRole="button"
          onPress={() => {
            analyticsService.track({ type: 'favourites_tapped', name, source });
            navigation.navigate('SearchStack', { screen, flow: 'my-favourites' });
          }}
          style={styles.card}
        >
          <DSText typography="p3Regular" style={styles.title}>
            {t(title)}
          </DSText>
          <DSImage source={picture} resizeMode="contain" style={styles.picture} />
          <View style={styles.arrow}>
            <DSRoundButton
              accessible={false}
              variant="quaternary"
              size="s"
              iconName="ArrowRightSmallCentreAligned"
            />
          </View>
        </Touchable>
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  arrow: { bottom: DSGrid[8], pointerEvents: 'none', position: 'absolute', right: DSGrid[8] },
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    paddingLeft: DSGrid[12],
  },
  picture: { height: DSGrid[64], width: DSGrid[64] },
  row: { gap: DSGrid[12], padding: DSGrid[16] },
  title: { flex: 1 },
});
