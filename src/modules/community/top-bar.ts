import '~/translations/en/community';
import { t } from '~/translations/i18n';

/** Returns the back button for the top bars of the community. */
export const backButton = (onPress: () => void, isDisabled = false) =>
  ({
    iconName: 'ArrowLeftSmallCentreAligned',
    accessibilityLabel: t('community.top-navigation.back-button.accessibility-label'),
    accessibilityHint: t('community.top-navigation.back-button.accessibility-hint'),
    onPress,
    isDisabled,
  }) as const;
