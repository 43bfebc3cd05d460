import { useEffect } from 'react';

import { setBugReportMetadata } from '~/platform/bug-reports';

/** Goes with a bug report that is made while the caller is shown. */
export function useBugReportContext(name: string, value: string | undefined) {
  useEffect(() => {
    if (value === undefined) return;
    setBugReportMetadata(name, value);
    return () => void setBugReportMetadata(name, '');
  }, [name, value]);
}
