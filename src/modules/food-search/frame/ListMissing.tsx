import { DSGrid, KivActivityIndicator } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { LoadFailure } from '~/shared/lists/LoadFailure';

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
      <LoadFailure button={{ variant: 'tertiary' }} onTryAgain={onTryAgain} />
    )}
  </View>
);

const styles = StyleSheet.create({
  centred: { flexGrow: 1, justifyContent: 'center', padding: DSGrid[16] },
});
