import { useGetCompanionDataQuery } from '~/shared/companion/tab-data';
import { useAppNavigation } from '~/utils/navigation';

const readyResults = {
  METABOLIC_RESULTS_READY: 'metabolic',
  MICROBIOME_RESULTS_READY: 'microbiome',
  RESULTS_READY: 'all-results',
} as const;

const isReadyResults = (name?: string): name is keyof typeof readyResults =>
  name !== undefined && name in readyResults;

/**
 * Returns a function that opens the profile. If the home tab only shows new results, it opens these instead.
 */
export function useNavigateToProfile() {
  const navigation = useAppNavigation();
  const { data } = useGetCompanionDataQuery();
  const [only, another] = data?.components ?? [];
  return () => {
    if (isReadyResults(only?.name) && !another) {
      navigation.navigate('ModularResultsPlaybackOnboarding', { resultsType: readyResults[only.name] });
    } else navigation.navigate('Profile');
  };
}
