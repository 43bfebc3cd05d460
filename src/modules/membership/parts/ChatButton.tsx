import { DSButton } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { useAppNavigation } from '~/utils/navigation';

interface Props {
  text: TranslationKey;
  label?: TranslationKey;
  hint: TranslationKey;
  event: string;
  /** Where the chat is opened from. */
  location: string;
  /** Whether the member finds the first screen when they return from the chat. */
  leavesScreen?: boolean;
}

/** The membership itself is changed by the team, whom members reach by chat. */
export function ChatButton({ text, label = text, hint, event, location, leavesScreen = false }: Props) {
  const navigation = useAppNavigation();
  const openChat = () => {
    analyticsService.track({ type: event });
    void openIntercomChat(location);
    if (leavesScreen) navigation.popToTop();
  };
  return (
    <DSButton
      variant="primary"
      size="xl"
      maxFontSizeMultiplier={1.4}
      text={t(text)}
      accessibilityLabel={t(label)}
      accessibilityHint={t(hint)}
      onPress={openChat}
    />
  );
}
