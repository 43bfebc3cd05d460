import { StyleSheet } from 'react-native';

import { DSGrid } from '../tokens/spacing';
import { KivActivityIndicator } from '../visuals/KivActivityIndicator';

/** Turns in the middle of the window until the screen's content has come. */
export const DSScreenLoader = () => <KivActivityIndicator style={styles.loader} />;

const styles = StyleSheet.create({
  // Weighs up the bar at the top.
  loader: { flex: 1, paddingBottom: DSGrid[80] },
});
