import { StyleSheet, View } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { DSGrid } from '../tokens/spacing';

export function ChevronIcon({ isAtTop }: { isAtTop: boolean }) {
  return (
    <View testID="DSAnnouncement_arrow_icon" style={[styles.place, isAtTop && styles.top]}>
      <DSIcon name="ArrowRightSmallRightAligned" size="s" />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: DSGrid[4],
    position: 'absolute',
    right: DSGrid[16],
    top: 0,
  },
  top: { justifyContent: 'flex-start', paddingTop: DSGrid[16] },
});
