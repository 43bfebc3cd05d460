import { rawSearchTerm } from '~/store/slices/search';
import { useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/**
 * Returns the search term without spaces around it. The search screens share one term, so this keeps its last
 * value while another screen is open.
 */
export function useSearchTerm(): string {
  const navigation = useAppNavigation();
  return useAppSelector(rawSearchTerm, (held, now) => held === now || !navigation.isFocused()).trim();
}
