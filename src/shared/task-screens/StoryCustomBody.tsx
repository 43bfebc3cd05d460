import { DSGrid, DSText } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { TaggedText } from '~/translations/TaggedText';
import type { TranslationKey } from '~/translations/types';

interface Props {
  bodyTranslationKey: TranslationKey;
  bodyTextColor?: ComponentProps<typeof DSText>['color'];
}

/** The text of a story page, in which `<bold>` and `<small>` mark words. */
export function StoryCustomBody({ bodyTranslationKey, bodyTextColor = 'textSecondary' }: Props) {
  const elements = {
    bold: <DSText typography="p2Regular" color={bodyTextColor} />,
    small: <DSText typography="p4Light" color="textTertiary" />,
  };
  return (
    <DSText typography="p2Light" color={bodyTextColor} textAlign="center" style={styles.body}>
      <TaggedText text={bodyTranslationKey} elements={elements} />
    </DSText>
  );
}

const styles = StyleSheet.create({ body: { marginBottom: DSGrid[16] } });
