import { DSButton, DSGrid, DSScreen, DSStoryInformationPage } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useFindProfileQuery } from '~/services/community-chat/endpoints';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { communityImages } from '../community-images';

/** Shown to members who wait for a support group. Opens the chat instead if they have been placed in one. */
export function CommunityChatPendingScreen() {
  const navigation = useAppNavigation();
  const { data: profile } = useFindProfileQuery(undefined, { refetchOnMountOrArgChange: true });
  useCallWhenInView(profile?.status === 'ALLOCATED', () => navigation.replace('CommunityChat'));
  return (
    <DSScreen scrollDisabled horizontalPadding={false} backgroundColor="surfacePrimary">
      <DSStoryInformationPage
        image={communityImages.pendingAllocationImage}
        title={t('community-chat.pending-screen.title')}
        body={t('community-chat.pending-screen.main')}
        bottomView={
          <View style={styles.foot}>
            <DSButton
              variant="primary"
              size="xl"
              text={t('community-chat.pending-screen.button-text')}
              onPress={navigation.goBack}
            />
          </View>
        }
      />
    </DSScreen>
  );
}

const styles = StyleSheet.create({ foot: { padding: DSGrid[16], width: '100%' } });
