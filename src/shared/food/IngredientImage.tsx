import { DSBorderRadius, DSGrid, DSImage } from 'design-system';
import { StyleSheet } from 'react-native';

import { IngredientListItemImagePlaceholder } from './IngredientListItemImagePlaceholder';

export const IngredientImage = ({ imageUrl }: { imageUrl?: string }) =>
  imageUrl ? (
    <DSImage source={{ uri: imageUrl }} style={styles.picture} />
  ) : (
    <IngredientListItemImagePlaceholder />
  );

const styles = StyleSheet.create({
  picture: { borderRadius: DSBorderRadius[8], height: DSGrid[40], width: DSGrid[40] },
});
