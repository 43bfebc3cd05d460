import type { ComponentType } from 'react';

import { useGetCompanionDataQuery } from '~/shared/companion/tab-data';
import { LoadedScreen } from '~/shared/lists/LoadedScreen';

/** For what the home tab's cards open: after a reload such a screen stands there before the tab's answer has come. */
export const withTabData = (Screen: ComponentType) =>
  function ScreenWithTabData() {
    return <LoadedScreen query={useGetCompanionDataQuery()}>{() => <Screen />}</LoadedScreen>;
  };
