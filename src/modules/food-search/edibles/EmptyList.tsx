import searchRecentsEmptyImage from 'assets/images/food-search/search-recents-empty.png';
import {
  DSButton,
  DSColors,
  DSColumn,
  DSGrid,
  DSImage,
  DSTextBlock,
  FadeIn,
  KivActivityIndicator,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { resetSearch } from '~/store/slices/edibles-search';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/eatables-search';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';

interface Props {
  state: 'loading' | 'pristine' | 'failed' | 'empty';
  onTryAgain: () => void;
}

/** What stands in the place of results. */
export function EmptyList({ state, onTryAgain }: Props) {
  const dispatch = useAppDispatch();
  if (state === 'loading') {
    return (
      <FadeIn style={styles.block}>
        <KivActivityIndicator />
      </FadeIn>
    );
  }
  if (state === 'pristine') {
    return (
      <EdgeBlock title={t('foods.search-empty-state.title')} body={t('foods.search-empty-state.body')} />
    );
  }
  if (state === 'failed') {
    return (
      <EdgeBlock
        title={t('eatables-search.errors.generic')}
        button={{ text: t('eatables-search.errors.try-again'), onPress: onTryAgain }}
      />
    );
  }
  return (
    <EdgeBlock
      title={t('foods.search-no-results.title')}
      body={t('foods.search-no-results.body')}
      button={{ text: t('foods.search-no-results.button-text'), onPress: () => void dispatch(resetSearch()) }}
    />
  );
}

interface EdgeBlockProps {
  title: string;
  body?: string;
  button?: { text: string; onPress: () => void };
}

const EdgeBlock = ({ title, body, button }: EdgeBlockProps) => (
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
