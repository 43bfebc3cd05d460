import searchRecentsEmptyImage from 'assets/images/food-search/search-recents-empty.png';
import { DSButton, DSColors, DSColumn, DSGrid, DSImage, DSTextBlock, FadeIn } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/foods';
import { t } from '~/translations/i18n';

interface Props {
  title: string;
  body?: string;
  button?: { text: string; onPress: () => void };
}

/** Shown if a search has nothing to list. */
export const EmptySearch = ({ title, body, button }: Props) => (
  <FadeIn key={title} style={styles.block}>
    <DSImage source={searchRecentsEmptyImage} resizeMode="contain" style={styles.picture} />
    <DSColumn style={styles.texts}>
      <DSTextBlock size="M" isCentered title={title} body={body} />
    </DSColumn>
    {button ? (
      <View style={styles.button}>
        <DSButton variant="quaternary" size="m" shouldFitContainer={false} {...button} />
      </View>
    ) : null}
  </FadeIn>
);

export const StartYourSearch = () => (
  <EmptySearch title={t('foods.search-empty-state.title')} body={t('foods.search-empty-state.body')} />
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingHorizontal: DSGrid[16], paddingTop: DSGrid[32] },
  picture: { height: 100, width: 172 },
  texts: { marginTop: DSGrid[12] },
  button: {
    backgroundColor: DSColors.surfacePrimary,
    borderColor: DSColors.borderSecondary,
    borderRadius: DSGrid[24],
    borderWidth: 1,
    marginTop: DSGrid[24],
  },
});
