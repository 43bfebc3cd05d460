import { StyleSheet, View } from 'react-native';

import { DSColumn } from '../../base/DSColumn';
import { DSImage } from '../media/DSImage';
import { DSTextBlock } from '../text/DSTextBlock';
import { DSGrid } from '../tokens/spacing';
import { AnnouncementButtons } from './AnnouncementButtons';
import type { ContentM } from './VerticalAnnouncement';

export function VerticalAnnouncementM({
  label,
  title,
  text,
  image,
  buttonLeft,
  buttonRight,
  shouldUseTextColorInverse,
  backgroundColor,
}: ContentM) {
  return (
    <DSColumn style={[styles.card, { backgroundColor }]}>
      <DSImage source={image.source} style={styles.picture} />
      <DSColumn style={styles.content}>
        <DSTextBlock
          size="L"
          isCentered
          label={label}
          title={title}
          body={text}
          shouldUseTextColorInverse={shouldUseTextColorInverse}
          isMarkdownEnabled
        />
        {buttonLeft ? (
          <View style={styles.buttons}>
            <AnnouncementButtons size="l" buttonLeft={buttonLeft} buttonRight={buttonRight} />
          </View>
        ) : null}
      </DSColumn>
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'center', minHeight: 224 },
  picture: { aspectRatio: 375 / 224, bottom: 0, position: 'absolute', width: '100%' },
  content: { marginHorizontal: DSGrid[56], paddingBottom: DSGrid[32], paddingTop: DSGrid[24] },
  buttons: { marginTop: DSGrid[16] },
});
