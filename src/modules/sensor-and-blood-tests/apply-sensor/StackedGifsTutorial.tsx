import { DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { TaggedText } from '~/translations/TaggedText';
import type { TranslationKey } from '~/translations/types';

export interface TutorialStep {
  title: string;
  description: TranslationKey;
  /** An animation. */
  image: ImageSourcePropType;
}

/** Shows several steps below each other, each with an animation. */
export function StackedGifsTutorial({ steps }: { steps: readonly TutorialStep[] }) {
  return (
    <View style={styles.steps}>
      {steps.map(({ title, description, image }) => (
        <View key={description} style={styles.step}>
          <DSText typography="p2Regular" textAlign="center">
            {title}
          </DSText>
          <DSText typography="p2Light" textAlign="center">
            <TaggedText
              text={description}
              elements={{
                bold: <DSText typography="p2Regular" />,
                small: <DSText typography="p2Light" color="textTertiary" />,
              }}
            />
          </DSText>
          <DSImage source={image} style={styles.image} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  image: { aspectRatio: 327 / 200, borderRadius: DSGrid[12], marginTop: DSGrid[8], width: '100%' },
  step: { gap: DSGrid[12] },
  steps: { gap: DSGrid[40], paddingBottom: DSGrid[64], paddingTop: DSGrid[24] },
});
