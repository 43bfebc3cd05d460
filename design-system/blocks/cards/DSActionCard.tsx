import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';

import { DSAccordion } from '../accordion/DSAccordion';
import { DSColumn } from '../../base/DSColumn';
import { DSRow } from '../../base/DSRow';
import { getFeedbackAdvice } from '../scores/feedback-advice';
import { ScoreRow } from '../scores/ScoreRow';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { DSDivider } from '../visuals/DSDivider';
import { DSRectLoader } from '../visuals/DSRectLoader';

export const ActionCardVariant = { square: 'square', rounded: 'rounded' } as const;
export type ActionCardVariant = keyof typeof ActionCardVariant;

interface Props {
  title?: string;
  score?: number | null;
  /** Shown beside the score. Default: advice that fits the score. */
  scoreLabel?: string;
  leftSection?: ReactNode;
  rightSection?: ReactNode;
  /** Content that slides open at the bottom of the card. */
  dropDown?: { isOpen: boolean; content: ReactNode };
  backgroundColor?: ColorRole;
  isLoading?: boolean;
  variant?: ActionCardVariant;
}

/** A card with a title and a score. `leftSection` and `rightSection` are shown on both sides of them. */
export function DSActionCard({
  title,
  score,
  scoreLabel,
  leftSection,
  rightSection,
  dropDown,
  backgroundColor = 'surfacePrimary',
  isLoading = false,
  variant = 'rounded',
}: Props) {
  const shape = variant === 'rounded' && styles.rounded;
  if (isLoading) {
    return (
      <DSRow style={[styles.loading, shape]}>
        <DSRectLoader />
      </DSRow>
    );
  }
  return (
    <DSColumn style={[styles.card, shape, { backgroundColor: DSColors[backgroundColor] }]}>
      <DSRow style={styles.row}>
        {leftSection}
        <DSColumn style={styles.texts}>
          <DSText typography="p2Regular" numberOfLines={2} style={styles.title}>
            {title}
          </DSText>
          {score === undefined ? null : (
            <ScoreRow score={score}>
              <DSText typography="p3Light" shouldVerticalAlignCenter>
                {scoreLabel ?? getFeedbackAdvice(calculateFeedbackType(score))}
              </DSText>
            </ScoreRow>
          )}
        </DSColumn>
        {rightSection}
      </DSRow>
      {dropDown ? (
        <DSAccordion isExpanded={dropDown.isOpen} duration={250}>
          <DSColumn style={styles.dropDown}>
            <DSDivider />
            {dropDown.content}
          </DSColumn>
        </DSAccordion>
      ) : null}
    </DSColumn>
  );
}

const SMALLEST_HEIGHT = 112;

const styles = StyleSheet.create({
  card: { minHeight: SMALLEST_HEIGHT, padding: DSGrid[16] },
  rounded: { borderRadius: DSBorderRadius[16] },
  loading: { height: SMALLEST_HEIGHT, overflow: 'hidden' },
  row: { alignItems: 'center', gap: DSGrid[16], marginTop: DSGrid[4] },
  texts: { flex: 1, justifyContent: 'center' },
  title: { marginBottom: DSGrid[8] },
  dropDown: { paddingTop: DSGrid[16] },
});
