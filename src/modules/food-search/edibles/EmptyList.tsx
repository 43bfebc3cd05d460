import { DSGrid, FadeIn, KivActivityIndicator } from 'design-system';
import { StyleSheet } from 'react-native';

import { resetSearch } from '~/store/slices/edibles-search';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/eatables-search';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';

import { EdgeBlock, StartYourSearch } from '../results/EdgeBlock';

interface Props {
  state: 'loading' | 'pristine' | 'failed' | 'empty';
  onTryAgain: () => void;
}

/** What stands in the place of results. */
export function EmptyList({ state, onTryAgain }: Props) {
  const dispatch = useAppDispatch();
  if (state === 'loading') {
    return (
      <FadeIn style={styles.loading}>
        <KivActivityIndicator />
      </FadeIn>
    );
  }
  if (state === 'pristine') return <StartYourSearch />;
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

const styles = StyleSheet.create({ loading: { alignItems: 'center', paddingTop: DSGrid[32] } });
