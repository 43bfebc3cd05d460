import background from 'assets/images/core-loop/home-screen-level-unlocked.png';
import { DSImage } from 'design-system';
import { StyleSheet } from 'react-native';

export const LevelUpBackground = () => <DSImage source={background} style={styles.background} />;

const styles = StyleSheet.create({
  background: { height: '110%', left: '-5%', position: 'absolute', top: '-5%', width: '110%' },
});
