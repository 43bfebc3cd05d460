import favouritesEmpty from 'assets/images/favourites/favourites-empty.png';
import { DSColumn, DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  subtitle: string;
}

/** Before the member has given anything their heart. */
export const FavouritesEmpty = ({ title, subtitle }: Props) => (
  <DSColumn style={styles.column}>
    <DSImage source={favouritesEmpty} resizeMode="contain" style={styles.picture} />
    <DSText typography="p1Regular" textAlign="center" style={styles.title}>
      {title}
    </DSText>
    <DSText typography="p2Light" color="textSecondary" textAlign="center">
      {subtitle}
    </DSText>
  </DSColumn>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', marginHorizontal: DSGrid[40] },
  picture: { height: 180, width: 150 },
  title: { marginBottom: DSGrid[12], marginTop: DSGrid[24] },
});
