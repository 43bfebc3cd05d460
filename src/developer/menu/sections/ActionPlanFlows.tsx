import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

const results = [
  {
    resultsType: 'metabolic',
    playback: 'MetabolicResultsPlaybackOnboarding',
    celebration: 'CelebrateResultsUnlockedMetabolic',
  },
  {
    resultsType: 'microbiome',
    playback: 'MicrobiomeResultsPlaybackOnboarding',
    celebration: 'CelebrateResultsUnlockedMicrobiome',
  },
  {
    resultsType: 'all-results',
    playback: 'AllResultsPlaybackOnboarding',
    celebration: 'CelebrateResultsUnlockedAllResults',
  },
] as const;

export const ActionPlanFlows = () => (
  <DrawerExpandableRow label="Action plan flows">
    {results.map(({ resultsType, playback }) => (
      <NavigateToScreenDrawerRow
        key={playback}
        label={playback}
        routeName="ModularResultsPlaybackOnboarding"
        routeParams={{ resultsType }}
      />
    ))}
    {results.map(({ resultsType, celebration }) => (
      <NavigateToScreenDrawerRow
        key={celebration}
        label={celebration}
        routeName="CelebrateResultsUnlocked"
        routeParams={{ resultsType }}
      />
    ))}
    <NavigateToScreenDrawerRow label="Profile Screen" routeName="Profile" />
    <NavigateToScreenDrawerRow
      label="HomeScreen"
      routeName="HomeTabs"
      routeParams={{ screen: 'HomeScreen' }}
    />
    <NavigateToScreenDrawerRow routeName="RetestCantScanBarcode" />
    <NavigateToScreenDrawerRow routeName="BloodTestMeasurementTimePicker" routeParams={{}} />
  </DrawerExpandableRow>
);
