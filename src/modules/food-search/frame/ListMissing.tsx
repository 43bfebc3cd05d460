import { DSButton, KivActivityIndicator } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/food-search';
import { t } from '~/translations/i18n';

interface Props {
  isLoading: boolean;
  onTryAgain: () => void;
}

/** While a list is on its way, and when it couldn't be had. */
export const ListMissing = ({ isLoading, onTryAgain }: Props) => (
  <View style={styles.centred}>
    {isLoading ? (
      <KivActivityIndicator />
    ) : (
      <View style={styles.button}>
        <DSButton
          variant="tertiary"
          size="l"
          shouldFitContainer={false}
          text={t('favourites.try-again')}
          onPress={onTryAgain}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'center' },
  centred: { flexGrow: 1, justifyContent: 'center' },
});
