import { ScaledText } from 'design-system/base/ScaledText';
import { Touchable } from 'design-system/base/Touchable';
import { DSGrid } from 'design-system/blocks/tokens/spacing';
import { Image, StyleSheet, View } from 'react-native';

import { showAlert } from '~/platform/dialogs';
import { compressPhoto } from '~/platform/images/compress-photo';
import { pickPhoto } from '~/platform/photo-library';

import { boxOf, FieldFrame, textOf } from './FieldFrame';
import type { BugReportTheme } from './index';

interface Props {
  theme: BugReportTheme;
  /** URIs of the attached pictures. */
  pictures: readonly string[];
  onChange: (change: (pictures: readonly string[]) => readonly string[]) => void;
}

export function AttachmentsField({ theme, pictures, onChange }: Props) {
  const add = async () => {
    try {
      const photo = await pickPhoto({ quality: 1 });
      if (!photo) return;
      const picture = await compressPhoto(photo.uri);
      onChange((before) => [...before, picture]);
    } catch {
      showAlert({ title: 'This picture can’t be attached' });
    }
  };
  return (
    <FieldFrame theme={theme} label="Pictures">
      {pictures.length > 0 ? (
        <View style={styles.pictures}>
          {pictures.map((uri, index) => (
            <Touchable
              key={uri}
              accessibilityRole="button"
              accessibilityLabel={`Remove picture ${index + 1}`}
              onPress={() => onChange((before) => before.filter((picture) => picture !== uri))}
            >
              <Image source={{ uri }} style={styles.picture} />
              <ScaledText maxFontSizeMultiplier={1} style={[styles.remove, textOf(theme), boxOf(theme)]}>
                ×
              </ScaledText>
            </Touchable>
          ))}
        </View>
      ) : null}
      <Touchable accessibilityRole="button" onPress={() => void add()} style={boxOf(theme)}>
        <ScaledText style={textOf(theme)}>Add a picture</ScaledText>
      </Touchable>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: DSGrid[8], height: 96, width: 96 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: DSGrid[8] },
  remove: { paddingHorizontal: DSGrid[8], paddingVertical: 0, position: 'absolute', right: 0, top: 0 },
});
