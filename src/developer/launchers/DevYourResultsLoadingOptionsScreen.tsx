import { useAppNavigation } from '~/utils/navigation';

import { PresetsScreen } from './PresetsScreen';

const presets = [
  { text: 'All results', value: 'all-results' },
  { text: 'Blood sugar control & Blood fat control', value: 'metabolic' },
  { text: 'Microbiome', value: 'microbiome' },
] as const;

export function DevYourResultsLoadingOptionsScreen() {
  const navigation = useAppNavigation();
  return (
    <PresetsScreen presets={presets} onPress={(type) => navigation.push('YourResultsLoading', { type })} />
  );
}
