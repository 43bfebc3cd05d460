import { useEffect } from 'react';

import { resetTo } from '~/shared/deep-links/open-screens';

/** A link opens a screen without the record that it shows: it leads home. */
export function useHomeWithout(record: unknown) {
  const isMissing = typeof record !== 'object';
  useEffect(() => {
    if (isMissing) resetTo([{ name: 'HomeTabs', params: { screen: 'HomeScreen' } }]);
  }, [isMissing]);
}
