import { DSBorderRadius, DSColors, DSGrid, DSImage, DSRoundButton, DSText, Touchable } from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

interface Props {
  title: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

/** A card that opens the member's favourite foods or recipes. */
export const FavouritesCard = ({ title, picture, ...control }: Props) => (
  <Touchable accessibilityRole="button" {...control} style={styles.card}>
    <DSText typography="p3Regular" style={styles.title}>
      {title}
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
);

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
  title: { flex: 1 },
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
