import { StyleSheet } from 'react-native';

import { DSGrid } from '../tokens/spacing';
import { KivActivityIndicator } from '../visuals/KivActivityIndicator';

/** A loading indicator in the middle of the screen, for content that isn't there yet. */
export const DSScreenLoader = () => <KivActivityIndicator style={styles.loader} />;

const styles = StyleSheet.create({
  // Makes up for the bar at the top, so that the indicator is in the middle of the window.
  loader: { flex: 1, paddingBottom: DSGrid[80] },
});
