import { rawSearchTerm } from '~/store/slices/search';
import { useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/** What the member searches for on this screen, without a blank before the next word. While another search covers it, it keeps its own. */
export function useSearchTerm(): string {
  const navigation = useAppNavigation();
  return useAppSelector(rawSearchTerm, (held, now) => held === now || !navigation.isFocused()).trim();
}
