import { useEffect } from 'react';

import { setBugReportMetadata } from '~/platform/bug-reports';

/** Adds a value to the bug reports that are made while the component is mounted. */
export function useBugReportContext(name: string, value: string | undefined) {
  useEffect(() => {
    if (value === undefined) return;
    setBugReportMetadata(name, value);
    return () => void setBugReportMetadata(name, '');
  }, [name, value]);
}
