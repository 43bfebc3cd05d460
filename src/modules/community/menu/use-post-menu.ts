import { useRef } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { copyText } from '~/platform/clipboard';
import { afterInteractions } from '~/platform/deferred-work';
import { showAlert } from '~/platform/dialogs';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { deleteSurely } from '~/services/base/fetch-error';
import { socialGatewayEndpoints } from '~/services/social-gateway/endpoints';
import type { CommunityPost } from '~/services/social-gateway/types';
import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import type { ActionSheetHandle } from '~/shared/dialogs/KivActionSheet';
import { useMessage } from '~/shared/messages/use-message';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { getUrlFromDeepLink } from '~/utils/deep-links';
import { useAppNavigation } from '~/utils/navigation';

import { isCoach } from '../posts/coach';
import type { ReplyType } from '../posts/reply-type';
import type { MenuOption } from './CommunityActionSheet';

const { deleteComment, deletePost, flagComment, flagPost } = socialGatewayEndpoints.endpoints;

const titleOf = ({ user_is_author, author }: CommunityPost, isViewerCoach: boolean) => {
  if (user_is_author) return t('community.post.menu-option.title-your-post');
  const title = t('community.post.menu-option.title-flag-post', { authorDisplayName: author.display_name });
  return isViewerCoach ? title : `${title}\n\n${t('community.post.menu-option.subtitle-flag-post')}`;
};

const cancel = (): MenuOption => ({ title: t('community.post.menu-option.cancel') });

/** Returns a menu of what the member may do with a post, a comment or a reply. */
export function useCommunityPostActionSheet(
  post: CommunityPost | undefined,
  replyType: ReplyType,
  userRoles: readonly string[],
  onDeleted?: () => void,
) {
  const ref = useRef<ActionSheetHandle>(null);
  const actions = usePostActions();
  const show = () => ref.current?.show();
  if (!post) return { ref, show, title: '', options: [] };

  const isViewerCoach = isCoach(userRoles);
  const isOwn = post.user_is_author;
  const isPost = !post.parent_id;
  const option = (
    isOffered: boolean,
    name: 'get-link' | 'copy' | 'edit' | 'report' | 'delete' | 'move-post',
    onPress: () => void,
    isDestructive = false,
  ): MenuOption[] =>
    isOffered ? [{ title: t(`community.post.menu-option.${name}`), onPress, isDestructive }] : [];

  const options = [
    ...option(isViewerCoach, 'get-link', () => void actions.copyLink(post)),
    ...option(isViewerCoach, 'copy', () => void actions.copyContent(post)),
    ...option(isOwn, 'edit', () => actions.edit(post, replyType)),
    ...option(!isOwn, 'report', () => actions.report(post), !isViewerCoach),
    ...option(isOwn || isViewerCoach, 'delete', () => actions.remove(post, onDeleted), true),
    ...option(isViewerCoach && isPost, 'move-post', () => actions.move(post)),
    cancel(),
  ];
  return { ref, show, title: titleOf(post, isViewerCoach), options };
}

function usePostActions() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { openModal } = useAppModal();
  const { showToast } = useMessage();

  const say = (body: string) => showToast(body);
  const copy = async (text: string, success: string) => {
    await copyText(text);
    say(success);
  };
  const ask = (kind: 'report' | 'delete', carryOut: () => Promise<unknown>, onDone?: () => void) => {
    const action = kind === 'report' ? 'report-alert-report-action' : 'delete-alert-delete-action';
    const confirm = async () => {
      try {
        await carryOut();
      } catch {
        return say(t('community.group.generic-error-message'));
      }
      onDone?.();
      const body = t(`community.post.menu-option.${kind}-success`);
      afterInteractions(() => showToast(body, { messageType: 'TOAST-TOP' }));
    };
    showAlert({
      title: t(`community.post.menu-option.${kind}-alert-title`),
      message: t(`community.post.menu-option.${kind}-alert-message`),
      buttons: [
        { text: t('community.post.menu-option.cancel') },
        {
          text: t(`community.post.menu-option.${action}`),
          onPress: () => void confirm(),
          isDestructive: true,
        },
      ],
    });
  };

  return {
    copyLink: ({ id, parent_id }: CommunityPost) =>
      copy(
        getUrlFromDeepLink({ path: parent_id ? 'community-comment' : 'community-post', id }),
        t('community.post.menu-option.get-link-success'),
      ),
    copyContent: ({ text_content }: CommunityPost) =>
      copy(text_content, t('community.post.menu-option.copy-success')),
    edit: (post: CommunityPost, replyType: ReplyType) =>
      navigation.navigate('Community.PostEditor', {
        groupId: post.group_id,
        post,
        postReply: { parentId: post.parent_id ?? undefined, replyType },
      }),
    report: ({ id, parent_id }: CommunityPost) =>
      ask('report', () =>
        parent_id
          ? dispatch(flagComment.initiate({ commentId: id })).unwrap()
          : dispatch(flagPost.initiate({ postId: id })).unwrap(),
      ),
    remove({ id, parent_id, user_is_author }: CommunityPost, onDeleted?: () => void) {
      const carryOut = () => {
        analyticsService.track({ type: 'community_post_deleted', isAuthor: user_is_author });
        const deletion = parent_id
          ? deleteComment.initiate({ commentId: id })
          : deletePost.initiate({ postId: id });
        return deleteSurely(() => dispatchMutation(dispatch, deletion));
      };
      ask('delete', carryOut, onDeleted);
    },
    move: (post: CommunityPost) => openModal({ type: 'COMMUNITY_CLUBS_MOVE_POST', modalContent: { post } }),
  };
}
