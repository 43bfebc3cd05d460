import {
  DSBorderRadius,
  DSColors,
  DSColumn,
  DSGrid,
  DSImage,
  DSRoundButton,
  DSText,
  Touchable,
} from 'design-system';
import { importRecipeFromDescriptionSmallImage } from 'design-system/blocks/media/import-recipe-images';
import { StyleSheet } from 'react-native';

import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

interface Props {
  input: string;
  onTapped: () => void;
}

/** Offers to create a recipe from the search term. Hidden if the term is a single word. */
export function SearchDescribePrompt({ input, onTapped }: Props) {
  if (input.trim().split(/\s+/).length < 2) return null;
  return (
    <Touchable accessibilityRole="button" onPress={onTapped} style={styles.card}>
      <DSImage source={importRecipeFromDescriptionSmallImage} resizeMode="contain" style={styles.picture} />
      <DSColumn style={styles.texts}>
        <DSText typography="p4Light">{t('search-screen.describe-prompt.title')}</DSText>
        <DSText typography="p2Regular" numberOfLines={3}>{`'${input}'`}</DSText>
      </DSColumn>
      <DSColumn style={styles.arrow}>
        <DSRoundButton
          accessible={false}
          variant="quaternary"
          size="s"
          iconName="ArrowRightSmallCentreAligned"
        />
      </DSColumn>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.lightTealDecorative,
    borderRadius: DSBorderRadius[8],
    flexDirection: 'row',
    gap: DSGrid[8],
    marginBottom: DSGrid[16],
    minHeight: DSGrid[72],
    padding: DSGrid[8],
    paddingLeft: 0,
  },
  picture: { height: 42, width: 70 },
  texts: { flex: 1, gap: DSGrid[2] },
  arrow: { justifyContent: 'flex-end', pointerEvents: 'none' },
});
