import { DSGrid, DSScreenLoader, KivActivityIndicator } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isNotFound } from '~/services/base/fetch-error';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { LateNotice } from './LateNotice';
import { LoadFailure } from './LoadFailure';
import { LoadFailureLine } from './LoadFailureLine';

/** What the hook of an endpoint says of its answer. `usePages` and `useNewestAnswer` say the same. */
export interface Query<Data> {
  /** The answer to the question as it is now. */
  currentData?: Data;
  isFetching: boolean;
  /** Nothing has been asked yet. */
  isUninitialized?: boolean;
  /** Of the newest request that has ended. */
  error?: unknown;
  refetch: () => unknown;
}

interface Props<Data> {
  query: Query<Data>;
  /** Draws the answer, also one that there is nothing. */
  children: (data: Data) => ReactNode;
  /** Holds the place of what is coming. */
  placeholder?: ReactNode;
  /** Words of the screen's own for a page that didn't load, and other ways on. */
  failure?: Omit<ComponentProps<typeof LoadFailure>, 'onTryAgain'>;
  /** Among other things on the page, a failure takes one line. */
  isPart?: boolean;
  /** For what may not exist, or no longer: says that it doesn't, also where it was shown before. */
  notFound?: ReactNode;
}

/** All that depends on an answer: it is coming, it failed, or it is there, and then perhaps not up to date. */
export function Loaded<Data>({
  query,
  children,
  placeholder,
  failure,
  isPart = false,
  notFound,
}: Props<Data>) {
  const { currentData, isFetching, isUninitialized = false, error, refetch } = query;
  if (notFound && isNotFound(error)) return notFound;
  if (currentData !== undefined) {
    return (
      <>
        {error === undefined ? null : (
          <View style={styles.line}>
            <LoadFailureLine title={t('load-failure.out-of-date')} onTryAgain={refetch} />
          </View>
        )}
        {children(currentData)}
      </>
    );
  }
  if (isFetching || isUninitialized) {
    return (
      <>
        {placeholder ?? (isPart ? <KivActivityIndicator /> : <DSScreenLoader />)}
        {isFetching ? <LateNotice onTryAgain={refetch} /> : null}
      </>
    );
  }
  if (isPart) {
    return (
      <View style={styles.line}>
        <LoadFailureLine title={failure?.title} onTryAgain={refetch} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <LoadFailure {...failure} onTryAgain={refetch} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingVertical: DSGrid[8] },
  page: { flexGrow: 1, justifyContent: 'center', padding: DSGrid[16] },
});
