import { useEffect } from 'react';

import { resetTo } from '~/shared/deep-links/open-screens';

/** Goes to the home screen if `record` is missing, as it is when a link opens the screen. */
export function useHomeWithout(record: unknown) {
  const isMissing = typeof record !== 'object';
  useEffect(() => {
    if (isMissing) resetTo([{ name: 'HomeTabs', params: { screen: 'HomeScreen' } }]);
  }, [isMissing]);
}
