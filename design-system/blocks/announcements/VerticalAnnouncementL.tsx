import { StyleSheet, View } from 'react-native';

import { DSColumn } from '../../base/DSColumn';
import { DSImage } from '../media/DSImage';
import { DSTextBlock } from '../text/DSTextBlock';
import { DSGrid } from '../tokens/spacing';
import { AnnouncementButtons } from './AnnouncementButtons';
import type { ContentL } from './VerticalAnnouncement';

export function VerticalAnnouncementL({
  label,
  title,
  text,
  image: { source, position = 'bottom' },
  buttonLeft,
  buttonRight,
  shouldUseTextColorInverse,
  backgroundColor,
}: ContentL) {
  const isPictureAtTop = position === 'top';
  return (
    <DSColumn style={[styles.card, { backgroundColor }]}>
      {isPictureAtTop ? <DSImage source={source} style={styles.pictureAtTop} /> : null}
      <View style={styles.texts}>
        <DSTextBlock
          size="L"
          isCentered
          label={label}
          title={title}
          body={text}
          shouldUseTextColorInverse={shouldUseTextColorInverse}
          isMarkdownEnabled
        />
      </View>
      {isPictureAtTop ? null : <DSImage source={source} style={styles.pictureAtBottom} />}
      <View style={[styles.buttons, isPictureAtTop ? styles.buttonsBelow : styles.buttonsOnPicture]}>
        <AnnouncementButtons size="xl" buttonLeft={buttonLeft} buttonRight={buttonRight} />
      </View>
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: DSGrid[32] },
  pictureAtTop: { aspectRatio: 337 / 220, width: '100%' },
  texts: { marginBottom: DSGrid[16], marginHorizontal: DSGrid[16] },
  pictureAtBottom: { aspectRatio: 375 / 288, width: '100%' },
  buttons: { marginHorizontal: DSGrid[32] },
  buttonsBelow: { marginBottom: DSGrid[32], marginTop: DSGrid[16] },
  buttonsOnPicture: { bottom: DSGrid[32], left: 0, position: 'absolute', right: 0 },
});
