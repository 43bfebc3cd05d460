import { startOfToday } from 'date-fns';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { createDeepLinkOpenedEvent } from '~/analytics/freemium/app-events';
import { getAppProperties } from '~/analytics/freemium/app-properties';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { createFreemiumUnIdentifiedUserProperties } from '~/analytics/freemium/user-properties';
import { convertSetMealType } from '~/domain/set-meals/set-meal-config';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { isOldReflectBiologyTaskNotification } from '~/notifications/reflect-biology';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { socialGatewayEndpoints } from '~/services/social-gateway/endpoints';
import type { CommunityPost } from '~/services/social-gateway/types';
import { openIntercomChat, openKivArticle } from '~/shared/support/kiv-intercom';
import {
  openDueBloodTest,
  loadAndOpenTaskOrLesson,
  openSetMeal,
} from '~/shared/test-programme/timeline/open-journal-items';
import { setUserExperience } from '~/store/slices/app';
import { updateViewingDate } from '~/store/slices/journal';
import type { AppDispatch } from '~/store/store';
import { assertAllCasesHandled } from '~/utils/app-exception';
import type { DeepLink } from '~/utils/deep-links';

import { openInSearch, openOverTab, openScreen, performDeepLinkNavigation } from './open-screens';

async function handleMeetJivPath(path: string, dispatch: AppDispatch) {
  dispatch(setUserExperience('FREE'));
  await freemiumAnalyticsService.setup();
  freemiumAnalyticsService.setSessionSuperProperties(getAppProperties());
  await freemiumAnalyticsService.setUserProperties(createFreemiumUnIdentifiedUserProperties());
  freemiumAnalyticsService.track(createDeepLinkOpenedEvent('MeetJiv', path));
}

/**
 * Returns a new object for each link. The tabs remember which `params` they have handled, and would ignore
 * the same object the next time.
 */
const communityTab = () => ({ name: 'HomeTabs', params: { screen: 'Community' } });
const { getPost, getPostForComment } = socialGatewayEndpoints.endpoints;

/** Opens the community at once, and the post when it has loaded. If that fails, the community stays open. */
async function openPost(request: Promise<CommunityPost>) {
  performDeepLinkNavigation([communityTab()]);
  const post = await request;
  openOverTab('Community', [
    { name: 'Community.Group', params: { groupId: post.group_id } },
    { name: 'Community.ViewPost', params: { postId: post.id, post } },
  ]);
}

function openDiary(date: Date, dispatch: AppDispatch) {
  dispatch(updateViewingDate(date));
  openScreen('JournalScreen');
}

const trackOpenedItem = (item_type: 'recipe' | 'meal', properties: object) =>
  analyticsService.track({ type: 'item_share_opened', item_type, ...properties });

/** Opens the screen, or runs the action, that a link asks for. */
export async function carryOutLink(link: DeepLink, firedAt: Date, dispatch: AppDispatch): Promise<void> {
  switch (link.path) {
    case 'kiv-freemium':
    case 'meet-jiv':
      return handleMeetJivPath(link.path, dispatch);
    case 'kiv-classic':
      dispatch(setUserExperience('CLASSIC'));
      return;

    case 'open-reflect-biology':
      if (isOldReflectBiologyTaskNotification(firedAt)) return;
      analyticsService.track({ type: 'biology_notification_handled' });
      openDiary(firedAt, dispatch);
      return dispatch(loadAndOpenTaskOrLesson(ParticipantEventKey.TaskReflectBiology, 'deeplink', firedAt));
    case 'open-timeline-task': {
      const today = startOfToday();
      openDiary(today, dispatch);
      return dispatch(loadAndOpenTaskOrLesson(link.event_key, 'deeplink', today));
    }
    case 'open-timeline-set-meal': {
      const today = startOfToday();
      openDiary(today, dispatch);
      return void dispatch(openSetMeal(convertSetMealType(link.set_meal_type), today));
    }

    case 'open-screen':
      // The diary and the tasks open for the day in view, but links are about today.
      dispatch(updateViewingDate(startOfToday()));
      return openScreen(link.screen_name);
    case 'open-check-blood-sugar-sensor': {
      const { initialMode, holdingEnabled } = link;
      // The check is about today, even if the diary shows another day.
      dispatch(updateViewingDate(startOfToday()));
      return performDeepLinkNavigation([
        { name: 'CheckBloodSugarSensor', params: { initialMode, holdingEnabled } },
      ]);
    }
    case 'open-do-blood-test':
      openDiary(startOfToday(), dispatch);
      return dispatch(openDueBloodTest());
    case 'open-meal-planning':
      return performDeepLinkNavigation([{ name: 'PlanLanding', params: { source: 'deeplink' } }]);
    case 'start-checkin':
      return openScreen('CheckinsV2');

    case 'open-custom-recipe':
      openInSearch('UpdatedCustomRecipe', {
        recipeId: link.id,
        shouldLoadRecipeOnMount: true,
        source: 'deeplink',
      });
      return trackOpenedItem('recipe', { recipe_name: link.recipe_name, recipe_type: 'custom' });
    case 'open-recipe':
      openInSearch('RecipeDetails', { recipeId: link.id, source: 'deeplink' });
      return trackOpenedItem('recipe', { recipe_name: link.recipe_name, recipe_type: 'kiv' });
    case 'open-meal':
      openInSearch('OpenSharedMeal', { mealId: link.id }, { flow: 'meal-logging' });
      return trackOpenedItem('meal', { id: link.id });
    case 'open-food-details':
      return openInSearch('FoodDetails', { foodId: link.id });
    case 'could-not-score-food':
      return openInSearch('CouldNotScoreFood', { id: link.id });

    case 'open-intercom-chat':
      return void openIntercomChat('deep_link', 'chat');
    case 'open-intercom-home':
      return void openIntercomChat('deep_link', 'home');
    case 'open-intercom-messages':
      return void openIntercomChat('deep_link', 'messages');
    case 'open-intercom-article':
      return openKivArticle(link.id);

    case 'open-community':
    case 'community-chat':
      return performDeepLinkNavigation([{ name: 'CommunityChat' }]);
    case 'community':
      performDeepLinkNavigation([communityTab()]);
      return analyticsService.track({
        type: 'community_homepage_deeplink_opened',
        source: link.utm_source,
        campaign: link.utm_campaign,
        medium: link.utm_medium,
      });
    case 'community-group':
      return performDeepLinkNavigation([
        communityTab(),
        { name: 'Community.Group', params: { groupId: link.id } },
      ]);
    case 'community-post':
      return openPost(dispatchQuery(dispatch, getPost.initiate({ postId: link.id })));
    case 'community-comment':
      return openPost(dispatchQuery(dispatch, getPostForComment.initiate({ commentId: link.id })));
    default:
      assertAllCasesHandled(link);
  }
}
