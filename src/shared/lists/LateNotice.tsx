import { DSGrid } from 'design-system';
import { retryFailed } from 'design-system/base/second-chance';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { LoadFailureLine } from './LoadFailureLine';

const LATE_MS = 20_000;

interface Props {
  /** Repeats the request. Not needed for queries of the services, which are repeated anyway. */
  onTryAgain?: () => unknown;
}

/** Offers to try again if a response takes long. Place it beside the loading indicator. */
export function LateNotice({ onTryAgain }: Props) {
  const [tries, setTries] = useState(0);
  const [lateTry, setLateTry] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setLateTry(tries), LATE_MS);
    return () => clearTimeout(timer);
  }, [tries]);
  if (lateTry !== tries) return null;
  const tryAgain = () => {
    setTries(tries + 1);
    void onTryAgain?.();
    retryFailed();
  };
  return (
    <View style={styles.line}>
      <LoadFailureLine title={t('load-failure.late')} onTryAgain={tryAgain} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { paddingVertical: DSGrid[8] } });
