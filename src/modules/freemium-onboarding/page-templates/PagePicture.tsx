import { DSImage } from 'design-system';
import { StyleSheet, type ImageSourcePropType } from 'react-native';

/** A picture as wide as the page. It begins at the top edge, behind the bar. */
export function PagePicture({ source }: { source: ImageSourcePropType }) {
  return <DSImage source={source} resizeMode="contain" style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { aspectRatio: 75 / 83, width: '100%' } });
