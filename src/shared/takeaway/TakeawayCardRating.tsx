import { DSChip, DSGrid, DSRow } from 'design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

type Rating = 'positive' | 'negative';

const thumbs = [
  { rating: 'positive', iconName: 'ThumbsUp' },
  { rating: 'negative', iconName: 'ThumbsDown' },
] as const;

export interface TakeawayCardRatingProps {
  onPositiveFeedback: () => void;
  onNegativeFeedback: () => void;
}

export function TakeawayCardRating({ onPositiveFeedback, onNegativeFeedback }: TakeawayCardRatingProps) {
  const [chosen, setChosen] = useState<Rating>();
  const rate = (rating: Rating) => {
    if (rating === 'positive') onPositiveFeedback();
    else onNegativeFeedback();
    setChosen(rating);
  };
  return (
    <DSRow style={styles.thumbs}>
      {thumbs.map(({ rating, iconName }) => (
        <DSChip
          key={rating}
          size="M"
          iconName={iconName}
          isSelected={chosen === rating}
          unselectedColor="surfaceTertiary"
          accessibilityLabel={t('key-takeaway.accessibility-label', { rating })}
          onPress={() => rate(rating)}
        />
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({ thumbs: { gap: DSGrid[8] } });
