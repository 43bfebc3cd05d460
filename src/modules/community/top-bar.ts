import '~/translations/en/community';
import { t } from '~/translations/i18n';

/** The way back of the community's top bars. */
export const backButton = (onPress: () => void, isDisabled = false) =>
  ({
    iconName: 'ArrowLeftSmallCentreAligned',
    accessibilityLabel: t('community.top-navigation.back-button.accessibility-label'),
    accessibilityHint: t('community.top-navigation.back-button.accessibility-hint'),
    onPress,
    isDisabled,
  }) as const;
