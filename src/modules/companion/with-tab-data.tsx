import type { ComponentType } from 'react';

import { useGetCompanionDataQuery } from '~/shared/companion/tab-data';
import { LoadedScreen } from '~/shared/lists/LoadedScreen';

/**
 * Wraps a screen that needs the data of the home tab. After a reload, the screen waits until this data has
 * loaded.
 */
export const withTabData = (Screen: ComponentType) =>
  function ScreenWithTabData() {
    return <LoadedScreen query={useGetCompanionDataQuery()}>{() => <Screen />}</LoadedScreen>;
  };
