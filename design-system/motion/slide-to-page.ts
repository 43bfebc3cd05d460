import type { ScrollView } from 'react-native';

/** Turns to the page beside the one in view. */
export function slideToPage(pages: ScrollView, place: { x?: number; y?: number }) {
  pages.scrollTo({ ...place, animated: true });
}
