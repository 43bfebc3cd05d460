import { StyleSheet, View } from 'react-native';

import { DSSpacer } from '../../base/DSSpacer';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { LinearGradient } from '../utils/LinearGradient';

interface Props {
  topLine?: string;
  middleLineCallout: string;
  bottomLine?: string;
}

/** Text over the top of an image, with a dark gradient behind the text. */
export function DSTextOverlay({ topLine, middleLineCallout, bottomLine }: Props) {
  return (
    <>
      <LinearGradient colors={[DSColors.surfaceInverse, 'rgba(11, 11, 13, 0)']} style={styles.gradient} />
      <View style={styles.texts}>
        {topLine ? (
          <>
            <DSText typography="lotaH5Regular" color="textInverse" numberOfLines={2}>
              {topLine}
            </DSText>
            <DSSpacer size={DSGrid[4]} orientation="column" />
          </>
        ) : null}
        <View style={styles.highlight}>
          <DSText typography="lotaH3Regular" numberOfLines={2}>
            {middleLineCallout}
          </DSText>
        </View>
        <DSSpacer size={DSGrid[4]} orientation="column" />
        {bottomLine ? (
          <DSText typography="lotaH5Regular" color="textInverse" numberOfLines={2}>
            {bottomLine}
          </DSText>
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  gradient: { height: '50%', left: 0, position: 'absolute', top: 0, width: '100%' },
  texts: { left: DSGrid[24], position: 'absolute', right: DSGrid[24], top: DSGrid[24] },
  highlight: {
    alignSelf: 'flex-start',
    backgroundColor: DSColors.primaryBrandDefault,
    paddingHorizontal: DSGrid[4],
  },
});
