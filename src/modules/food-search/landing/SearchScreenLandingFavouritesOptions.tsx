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

/** The ways to what the member loves. */
export function SearchScreenLandingFavouritesOptions({ shouldShowFoodsOnly = false }: Props) {
  const navigation = useSearchNavigation();
  const shown = options.filter(({ name }) => name === 'foods' || !shouldShowFoodsOnly);
  return (
    <DSRow style={{ gap: DSGrid[8] }}>
      {shown.map(({ name, picture, route }) => (
        <Touchable
          key={name}
          accessibilityRole="button"
          onPress={() => navigation.push(route)}
          style={styles.card}
        >
          <DSText typography="p3Regular" style={styles.label}>
            {t(`search-screen.favourites-ctas.${name}`)}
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
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    paddingLeft: DSGrid[12],
  },
  label: { flex: 1 },
  picture: { height: DSGrid[64], width: DSGrid[64] },
  arrow: {
    borderRadius: DSBorderRadius.full,
    bottom: DSGrid[8],
    elevation: 1,
    pointerEvents: 'none',
    position: 'absolute',
    right: DSGrid[8],
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 6,
  },
});
