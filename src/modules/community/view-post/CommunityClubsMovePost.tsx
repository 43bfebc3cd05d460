import {
  DSButton,
  DSColors,
  DSColumn,
  DSDivider,
  DSGrid,
  DSText,
  DSTextBlock,
  Touchable,
} from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useGetGroupsQuery, useMovePostMutation } from '~/services/social-gateway/endpoints';
import type { CommunityPost } from '~/services/social-gateway/types';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { Loaded } from '~/shared/lists/Loaded';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

import { SheetCloseRow } from '../SheetCloseRow';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    COMMUNITY_CLUBS_MOVE_POST: { post: CommunityPost };
  }
}

/** Lets coaches move a post to another club. */
export function CommunityClubsMovePost({ post, onClose }: AppModalContentProps<'COMMUNITY_CLUBS_MOVE_POST'>) {
  const [chosenId, setChosenId] = useState<string>();
  const clubs = useGetGroupsQuery();
  const [movePost] = useMovePostMutation();
  const { showToast } = useMessage();

  const save = async () => {
    if (!chosenId) return;
    const { error } = await movePost({ postId: post.id, movePostRequest: { group_id: chosenId } });
    if (!error) return onClose();
    showToast(t('community.group.generic-error-message'));
  };

  return (
    <DSColumn style={styles.sheet}>
      <SheetCloseRow onClose={onClose} />
      <DSTextBlock
        size="L"
        isCentered
        title={t('community.post.menu-option.move-post-alert-title')}
        body={t('community.post.menu-option.move-post-alert-message')}
      />
      <View>
        <DSDivider />
        <ScrollView style={styles.list}>
          <Loaded query={clubs} isPart>
            {(groups) =>
              groups
                .filter(({ id }) => id !== post.group_id)
                .map(({ id, display_name }) => (
                  <Touchable
                    key={id}
                    accessibilityRole="radio"
                    aria-checked={id === chosenId}
                    onPress={() => setChosenId(id)}
                    style={[styles.club, id === chosenId && styles.chosen]}
                  >
                    <DSText typography="p2Light" numberOfLines={1}>
                      {display_name}
                    </DSText>
                  </Touchable>
                ))
            }
          </Loaded>
        </ScrollView>
        <DSDivider />
      </View>
      <DSButton
        variant="primary"
        size="xl"
        text={t('community.post.menu-option.move-post-alert-action')}
        onPress={save}
      />
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  chosen: { backgroundColor: DSColors.surfaceTertiary },
  club: { padding: DSGrid[12] },
  list: { maxHeight: 200 },
  sheet: { gap: DSGrid[16], paddingVertical: DSGrid[16] },
});
