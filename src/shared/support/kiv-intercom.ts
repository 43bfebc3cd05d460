import { analyticsService } from '~/analytics/classic/analytics-service';
import { UserType } from '~/domain/test-programme/member';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { supportChat, type ChatSpace } from '~/platform/support-chat';
import { useAppSelector } from '~/store/store';

const title = 'Intercom Error';

/** `location` says where in the app the member opened the chat, in snake case. */
export async function openIntercomChat(location: string, space: ChatSpace = 'home') {
  analyticsService.track({ type: 'chat_opened', location });
  await supportChat.open(space).catch(sentryService.reportAs({ title, message: 'Could not open chat' }));
}

export async function openKivFAQs(location: string) {
  analyticsService.track({ type: 'faqs_opened', location });
  await supportChat.open('support').catch(sentryService.reportAs({ title, message: 'Could not open FAQs' }));
}

/** Rejects if the article can't be opened, so that the caller can show it in another way. */
export async function openKivArticle(articleId: string) {
  analyticsService.track({ type: 'intercom_article_opened', articleId });
  await supportChat.openArticle(articleId);
}

/** Whether this type of member has the support chat. Free users don't. */
export const isIntercomEnabled = (type: UserType | undefined) =>
  type === UserType.ProductUserType || type === UserType.TesterUserType;

export const useIsIntercomEnabled = () =>
  useAppSelector((state) => isIntercomEnabled(state.auth.user?.user_type));
