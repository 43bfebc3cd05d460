import { DSRoundButton } from 'design-system';
import { useMemo } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';
import { useNavigateToCommunityChat } from '~/shared/community-chat/use-navigate-to-community-chat';
import { useNavigateToProfile } from '~/shared/navigation/use-navigate-to-profile';
import { openIntercomChat, useIsIntercomEnabled } from '~/shared/support/kiv-intercom';
import '~/translations/en/community-chat';
import '~/translations/en/journal';
import { t } from '~/translations/i18n';

// Icons on the right of the top bar, for the diary and the home tab.

export function CommunityChatNavIcon() {
  const navigateToCommunityChat = useNavigateToCommunityChat();
  return (
    <DSRoundButton
      size="m"
      variant="quinary"
      iconName="Community"
      accessibilityLabel={t('community-chat.top-nav-access.accessibility-label')}
      accessibilityHint={t('community-chat.top-nav-access.accessibility-hint')}
      onPress={navigateToCommunityChat}
    />
  );
}

export function IntercomChatIcon({ iconLocation }: { iconLocation: string }) {
  return (
    <DSRoundButton
      size="m"
      variant="quinary"
      iconName="Support"
      accessibilityLabel={t('journal.top-bar.support')}
      onPress={() => void openIntercomChat(iconLocation)}
    />
  );
}

export function ProfileIcon({ source }: { source: string }) {
  const navigateToProfile = useNavigateToProfile();
  return (
    <DSRoundButton
      size="m"
      variant="quinary"
      iconName="ProfileSimple"
      accessibilityLabel={t('journal.top-bar.profile')}
      onPress={() => {
        analyticsService.track({ type: 'navigation_option_tapped', option: 'profile', source });
        navigateToProfile();
      }}
    />
  );
}

/** Returns the icons of the top bar, without those for features that this member doesn't have. */
export function useHeaderIcons({ source, chatLocation }: { source: string; chatLocation: string }) {
  const { showChat } = useCommunityChatAccessState();
  const isIntercomEnabled = useIsIntercomEnabled();
  // Keeps the same icons when the diary's top bar re-renders for another day.
  return useMemo(
    () => [
      ...(showChat ? [{ item: <CommunityChatNavIcon key="chat" /> }] : []),
      ...(isIntercomEnabled
        ? [{ item: <IntercomChatIcon key="support" iconLocation={chatLocation} /> }]
        : []),
      { item: <ProfileIcon key="profile" source={source} /> },
    ],
    [showChat, isIntercomEnabled, chatLocation, source],
  );
}
