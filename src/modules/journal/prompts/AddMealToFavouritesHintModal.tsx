import mealSwipeActionsHint from 'assets/animations/mealSwipeActionsHint.json';
import { DSButton, DSColumn, DSGrid, DSText } from 'design-system';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { StyleSheet } from 'react-native';

import '~/translations/en/journal-notes';
import { t } from '~/translations/i18n';

interface Content {
  title: string;
  body: string;
  ctaText: string;
}

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    ADD_MEAL_TO_FAVOURITES_HINT: Content;
  }
}

/** Explains that the member can swipe a meal to see its actions. */
export const AddMealToFavouritesHintModal = ({
  title,
  body,
  ctaText,
  onPress,
}: Content & { onPress: () => void }) => (
  <DSColumn style={styles.column}>
    <LottieAnimation source={mealSwipeActionsHint} isPlaying isLooping style={styles.animation} />
    <DSText typography="p1Regular" textAlign="center" accessibilityRole="header">
      {title}
    </DSText>
    <DSText typography="p2Light" textAlign="center">
      {body}
    </DSText>
    <DSButton
      variant="primary"
      size="xl"
      text={ctaText}
      testID="dismiss-hint-modal"
      accessibilityHint={t('add-to-favourites-hint.accessibility-hint')}
      onPress={onPress}
    />
  </DSColumn>
);

const styles = StyleSheet.create({
  column: { gap: DSGrid[16], paddingBottom: DSGrid[16] },
  animation: { alignSelf: 'center', height: 196, width: 241 },
});
