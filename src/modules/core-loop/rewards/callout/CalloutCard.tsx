import { DSColors, DSGrid, DSLabel, DSText, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { EnterHeadlineAnimation } from './EnterHeadlineAnimation';

const rise: Motion = {
  opacity: [0, { to: 1, lasts: 333, curve: [0.15, 0, 0.15, 1] }],
  translateY: [20, { to: 0, lasts: 333, curve: [0.15, 0, 0.15, 1] }],
};

/**
 * These texts are already large. Enlarged further, they would overflow the card, or the card would cover the
 * button.
 */
const MAX_FONT_SCALE = 1.2;

interface Props {
  labelText?: string;
  /** May contain markup, like `subtitle`. */
  title?: string;
  subtitle?: string;
  body?: ReactNode;
}

/** Shows in large letters what the member has earned. */
export function CalloutCard({ labelText, title, subtitle, body }: Props) {
  return (
    <View style={styles.card}>
      {labelText ? (
        <Moving motion={rise} delay={50}>
          <DSLabel variant="brand" size="m" text={labelText} />
        </Moving>
      ) : null}
      {title ? (
        <EnterHeadlineAnimation delay={200} translateY={28}>
          <DSText
            typography="nantesH2Light"
            textAlign="center"
            isMarkdownEnabled
            accessibilityRole="header"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
          >
            {title}
          </DSText>
        </EnterHeadlineAnimation>
      ) : null}
      {subtitle ? (
        <EnterHeadlineAnimation delay={200} translateY={28}>
          <DSText typography="nantesH2Light" isMarkdownEnabled maxFontSizeMultiplier={MAX_FONT_SCALE}>
            {subtitle}
          </DSText>
        </EnterHeadlineAnimation>
      ) : null}
      {body ?? <View style={styles.space} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: 30,
    gap: DSGrid[24],
    paddingBottom: DSGrid[16],
    paddingHorizontal: DSGrid[8],
    paddingTop: DSGrid[32],
  },
  space: { height: DSGrid[16] },
});
