import { DSGrid, KivActivityIndicator } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { LateNotice } from './LateNotice';
import { LoadFailureLine } from './LoadFailureLine';

interface Props {
  /** Of `usePages`. */
  pages: { isFetching: boolean; nextPageError?: unknown; refetch: () => void };
}

/** At the foot of a list, while more of it is on its way and when that didn't come. */
export const NextPage = ({ pages: { isFetching, nextPageError, refetch } }: Props) =>
  isFetching || nextPageError !== undefined ? (
    <View style={styles.foot}>
      {isFetching ? (
        <>
          <KivActivityIndicator />
          <LateNotice onTryAgain={refetch} />
        </>
      ) : (
        <LoadFailureLine onTryAgain={refetch} />
      )}
    </View>
  ) : null;

const styles = StyleSheet.create({ foot: { padding: DSGrid[16] } });
