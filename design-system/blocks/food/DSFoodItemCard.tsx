import { useEffect, useState } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';

import type { IconName } from '../icon/DSIcon';
import { DSColumn } from '../../base/DSColumn';
import { DSRow } from '../../base/DSRow';
import { getFeedbackAdvice } from '../scores/feedback-advice';
import type { ScoreConfidence } from '../scores/score-confidence';
import { ScoreRow } from '../scores/ScoreRow';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { notEmpty } from '../utils/not-empty';
import { OptionalTouchable } from '../utils/OptionalTouchable';
import { DSRectLoader } from '../visuals/DSRectLoader';
import { ChangingContent } from './ChangingContent';
import { DSFoodImage } from './DSFoodImage';

interface KeyTakeaway {
  text: string;
  color: ColorRole;
}

interface Props {
  title?: string;
  score?: number | null;
  scoreConfidence?: ScoreConfidence;
  imageSource?: ImageSourcePropType;
  placeholderIcon?: IconName;
  /** Alternates with the advice for the score. */
  keyTakeaway?: KeyTakeaway;
  backgroundColor?: ColorRole;
  onPress?: () => void;
  isLoading?: boolean;
  /** Milliseconds until the key takeaway is first shown. */
  animationInitialDelay?: number;
  /** After the first change, the text changes at every multiple of this time, in milliseconds. */
  animationCyleDuration?: number;
}

export function DSFoodItemCard({
  title,
  score,
  scoreConfidence,
  imageSource,
  placeholderIcon,
  keyTakeaway,
  backgroundColor = 'surfacePrimary',
  onPress,
  isLoading = false,
  animationInitialDelay = 2000,
  animationCyleDuration = 10_000,
}: Props) {
  const isTakeawayTurn = useTurns(keyTakeaway, animationInitialDelay, animationCyleDuration);
  if (isLoading) {
    return (
      <DSRow style={styles.loading}>
        <DSRectLoader />
      </DSRow>
    );
  }

  const takeaway = isTakeawayTurn ? keyTakeaway : undefined;
  const scoreText = takeaway?.text ?? getFeedbackAdvice(calculateFeedbackType(score));
  return (
    <OptionalTouchable
      onPress={onPress}
      style={[styles.card, { backgroundColor: DSColors[backgroundColor] }]}
      pressedStyle={styles.pressed}
    >
      <DSColumn style={styles.texts}>
        <DSText typography="p2Regular" numberOfLines={2} style={styles.title}>
          {title}
        </DSText>
        {notEmpty(score) ? (
          <ScoreRow score={score}>
            <ChangingContent contentKey={scoreText}>
              <DSText
                typography={takeaway ? 'p3Regular' : 'p3Light'}
                color={takeaway?.color}
                shouldVerticalAlignCenter
              >
                {scoreText}
              </DSText>
            </ChangingContent>
          </ScoreRow>
        ) : null}
      </DSColumn>
      <DSFoodImage
        imageSource={imageSource}
        placeholderIcon={placeholderIcon}
        scoreConfidence={scoreConfidence}
      />
    </OptionalTouchable>
  );
}

/**
 * Whether to show the key takeaway instead of the advice. This changes after `initialDelay`, and then at
 * every multiple of `cycleDuration`.
 */
function useTurns(keyTakeaway: KeyTakeaway | undefined, initialDelay: number, cycleDuration: number) {
  const [isTakeawayTurn, setIsTakeawayTurn] = useState(false);
  const [hasSwitched, setHasSwitched] = useState(false);
  // A string, because parents often pass a new object in each render. This would restart the timers.
  const takeaway = keyTakeaway && `${keyTakeaway.color} ${keyTakeaway.text}`;

  useEffect(() => {
    if (!takeaway) return;
    const timer = setInterval(() => setIsTakeawayTurn((isTurn) => !isTurn), cycleDuration);
    return () => clearInterval(timer);
  }, [takeaway, cycleDuration]);

  useEffect(() => {
    if (!takeaway || hasSwitched) return;
    const timer = setTimeout(() => {
      setHasSwitched(true);
      setIsTakeawayTurn(!isTakeawayTurn);
    }, initialDelay);
    return () => clearTimeout(timer);
  }, [takeaway, hasSwitched, isTakeawayTurn, initialDelay]);

  return isTakeawayTurn;
}

const HEIGHT = 112;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderColor: DSColors.borderSecondary,
    borderRadius: DSBorderRadius[16],
    borderWidth: 2,
    flexDirection: 'row',
    gap: DSGrid[24],
    minHeight: HEIGHT,
    padding: DSGrid[16],
  },
  pressed: { opacity: 0.2 },
  loading: { borderRadius: DSBorderRadius[16], height: HEIGHT, overflow: 'hidden' },
  texts: { flex: 1 },
  title: { marginBottom: DSGrid[8] },
});
