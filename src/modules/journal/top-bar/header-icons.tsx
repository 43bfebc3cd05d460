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

// What stands at the right of the top bars of the diary and the home tab.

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

/** The icons that this member has use for, as items of the top bar. */
export function useHeaderIcons({ source, chatLocation }: { source: string; chatLocation: string }) {
  const { showChat } = useCommunityChatAccessState();
  const isIntercomEnabled = useIsIntercomEnabled();
  // The diary's bar gets a new title with each day, its icons stay as they are.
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
