import type { ScrollView } from 'react-native';

/** Scrolls to the next or previous page. */
export function slideToPage(pages: ScrollView, place: { x?: number; y?: number }) {
  pages.scrollTo({ ...place, animated: true });
}
