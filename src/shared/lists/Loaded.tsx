import { DSGrid, DSScreenLoader, KivActivityIndicator } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isNotFound } from '~/services/base/fetch-error';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { LateNotice } from './LateNotice';
import { LoadFailure } from './LoadFailure';
import { LoadFailureLine } from './LoadFailureLine';

/** State of a request, as returned by an endpoint's hook, `usePages` or `useNewestAnswer`. */
export interface Query<Data> {
  /** Response for the current arguments. Missing until it has arrived. */
  currentData?: Data;
  isFetching: boolean;
  /** True if nothing has been requested yet. */
  isUninitialized?: boolean;
  /** Error of the last completed request. Missing if that was successful. */
  error?: unknown;
  refetch: () => unknown;
}

interface Props<Data> {
  query: Query<Data>;
  /** Renders the response, even if it is empty. */
  children: (data: Data) => ReactNode;
  /** Shown while the response is loading. */
  placeholder?: ReactNode;
  /** Texts and buttons for a page that couldn't be loaded. */
  failure?: Omit<ComponentProps<typeof LoadFailure>, 'onTryAgain'>;
  /** If true, the loading indicator and errors are small, because the page has other content. */
  isPart?: boolean;
  /** Shown if the item doesn't exist or was deleted, even if it was visible before. */
  notFound?: ReactNode;
}

/**
 * Shows a response, or else that it is loading or has failed. Also says if the response may be out of date.
 */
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
