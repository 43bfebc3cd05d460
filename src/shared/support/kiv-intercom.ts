import { analyticsService } from '~/analytics/classic/analytics-service';
import { UserType } from '~/domain/test-programme/member';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { supportChat, type ChatSpace } from '~/platform/support-chat';
import { useAppSelector } from '~/store/store';

const title = 'Intercom Error';

/** `location` names, in snake case, where the member was. */
export async function openIntercomChat(location: string, space: ChatSpace = 'home') {
  analyticsService.track({ type: 'chat_opened', location });
  await supportChat.open(space).catch(sentryService.reportAs({ title, message: 'Could not open chat' }));
}

export async function openKivFAQs(location: string) {
  analyticsService.track({ type: 'faqs_opened', location });
  await supportChat.open('support').catch(sentryService.reportAs({ title, message: 'Could not open FAQs' }));
}

/** A failure passes to the caller, who may know another way to the article. */
export async function openKivArticle(articleId: string) {
  analyticsService.track({ type: 'intercom_article_opened', articleId });
  await supportChat.openArticle(articleId);
}

/** Members of the test programme have the chat; free users do not. */
export const isIntercomEnabled = (type: UserType | undefined) =>
  type === UserType.ProductUserType || type === UserType.TesterUserType;

export const useIsIntercomEnabled = () =>
  useAppSelector((state) => isIntercomEnabled(state.auth.user?.user_type));
