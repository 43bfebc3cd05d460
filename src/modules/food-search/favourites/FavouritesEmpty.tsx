import favouritesEmpty from 'assets/images/favourites/favourites-empty.png';
import { DSGrid, DSImage, DSText } from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { ScrollView, StyleSheet } from 'react-native';

interface Props {
  title: string;
  subtitle: string;
}

/** Shown while the member has no favourites. */
export const FavouritesEmpty = ({ title, subtitle }: Props) => (
  <>
    <ScrollView contentContainerStyle={styles.column}>
      <DSImage source={favouritesEmpty} resizeMode="contain" style={styles.picture} />
      <DSText typography="p1Regular" textAlign="center" style={styles.title}>
        {title}
      </DSText>
      <DSText typography="p2Light" color="textSecondary" textAlign="center">
        {subtitle}
      </DSText>
    </ScrollView>
    <MoreBelow />
  </>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', marginHorizontal: DSGrid[40] },
  picture: { height: 180, width: 150 },
  title: { marginBottom: DSGrid[12], marginTop: DSGrid[24] },
});
