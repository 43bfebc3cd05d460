import { DSGrid, KivActivityIndicator } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { LateNotice } from './LateNotice';
import { LoadFailureLine } from './LoadFailureLine';

interface Props {
  /** Result of `usePages`. */
  pages: { isFetching: boolean; nextPageError?: unknown; refetch: () => void };
}

/** Goes at the end of a list. Shows that the next page is loading, or couldn't be loaded. */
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
