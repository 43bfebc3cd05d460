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
  /** Name of the screen in analytics events. */
  location: string;
  /** If true, also returns to the first screen, which the member sees after the chat. */
  returnsToFirstScreen?: boolean;
}

/** Opens the support chat, for example to renew the membership. */
export function ChatButton({
  text,
  label = text,
  hint,
  event,
  location,
  returnsToFirstScreen = false,
}: Props) {
  const navigation = useAppNavigation();
  const openChat = () => {
    analyticsService.track({ type: event });
    void openIntercomChat(location);
    if (returnsToFirstScreen) navigation.popToTop();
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
