import type { Service } from './answers.ts';
import type { Everyone, MembersOnly } from './request.ts';
import { chatIntegrationService } from './routes/amityintegration-service.ts';
import { appStore } from './routes/app-store.ts';
import { assetLinks } from './routes/asset-links.ts';
import { chatService } from './routes/chat/chat-service.ts';
import { bugReportsService } from './routes/bug-reports.ts';
import { bloodSpotCardsService } from './routes/blood-spot-cards.ts';
import { cms } from './routes/cms.ts';
import { companionTabService } from './routes/companiontab-service.ts';
import { couriers } from './routes/couriers.ts';
import { customRecipesService } from './routes/custom-recipes.ts';
import { dietAssessmentService } from './routes/ffq-diet-score.ts';
import { explanationService } from './routes/explanation-service.ts';
import { accountService } from './routes/firebaseauth-service.ts';
import { favicons } from './routes/favicons.ts';
import { flagsService } from './routes/flags.ts';
import { foodCandidatesService } from './routes/food-candidates.ts';
import { foodCatalogueService } from './routes/food-catalogue-service.ts';
import { foodsService } from './routes/foods.ts';
import { formsService } from './routes/forms-service.ts';
import { insightsService } from './routes/insights-service.ts';
import { learningJourneyService } from './routes/learningjourney-service.ts';
import { mealRecognitionService } from './routes/mealrecognition-service.ts';
import { mealsService } from './routes/meals.ts';
import { memberDirectory } from './routes/member-directory.ts';
import { membershipPortal } from './routes/membership-portal.ts';
import { membershipService } from './routes/membership-service.ts';
import { minVersions } from './routes/min-versions.ts';
import { orderTrackingService } from './routes/ordertracking-service.ts';
import { participantEventsService } from './routes/participant-events.ts';
import { photoStore } from './routes/photo-store.ts';
import { photosService } from './routes/photos.ts';
import { pictures } from './routes/pictures.ts';
import { reflectionsService } from './routes/reflections-service.ts';
import { programService } from './routes/program-service.ts';
import { recipeService } from './routes/recipe-service.ts';
import { recipeImportService } from './routes/recipeimport-service.ts';
import { referenceRecipesService } from './routes/reference-recipes.ts';
import { rewardsService } from './routes/rewards-service.ts';
import { scoringService } from './routes/scoring-service.ts';
import { monolithScoringService } from './routes/scoring.ts';
import { searchService } from './routes/search-service.ts';
import { socialGatewayService } from './routes/socialgateway-service.ts';
import { statusPage } from './routes/status-page.ts';
import { foodTagsService, recipeTagsService } from './routes/tags.ts';
import { testUsersService } from './routes/test-users.ts';
import { resultsTimelineService } from './routes/test-results-timeline.ts';
import { testingCycleService } from './routes/testingcycle-service.ts';
import { dietPreferencesService } from './routes/user-diet-preferences-service.ts';
import { userContentTrackingService } from './routes/usercontenttracking-service.ts';
import { userHealthAssessmentService } from './routes/userhealthassessment-service.ts';
import { userPhotoService } from './routes/userphoto-service.ts';
import { userPreferencesService } from './routes/userpreferences-service.ts';
import { userProgressService } from './routes/user-progress.ts';
import { usersService } from './routes/users.ts';
import { userTestResultsService } from './routes/usertestresults-service.ts';
import { wearablesService } from './routes/wearables-service.ts';
import { website } from './routes/website.ts';

// All services with their paths. To add a service, add a line here and a file in routes/, such as
// member-directory.ts. Its routes read `c.var`, check bodies and queries with a schema, and usually respond
// with JSON. Each response type names the endpoint of the app that reads it. Store data in a collection in
// kept/, with the member's id in `username`: then it is deleted with the account.

/** Services of the gateway, by name. Only members reach them. */
export const gatewayServices: Record<string, Service<MembersOnly>> = {
  'amityintegration-service': chatIntegrationService,
  'companiontab-service': companionTabService,
  'explanation-service': explanationService,
  'food-catalogue-service': foodCatalogueService,
  'forms-service': formsService,
  'insights-service': insightsService,
  'learningjourney-service': learningJourneyService,
  'mealrecognition-service': mealRecognitionService,
  'member-directory': memberDirectory,
  'membership-service': membershipService,
  'reflections-service': reflectionsService,
  'ordertracking-service': orderTrackingService,
  'program-service': programService,
  'recipe-service': recipeService,
  'recipeimport-service': recipeImportService,
  'rewards-service': rewardsService,
  'scoring-service': scoringService,
  'search-service': searchService,
  'testingcycle-service': testingCycleService,
  'socialgateway-service': socialGatewayService,
  'user-diet-preferences-service': dietPreferencesService,
  'usercontenttracking-service': userContentTrackingService,
  'userhealthassessment-service': userHealthAssessmentService,
  'userphoto-service': userPhotoService,
  'userpreferences-service': userPreferencesService,
  'usertestresults-service': userTestResultsService,
  'wearables-service': wearablesService,
};

/** Services of the monolith, by their path below /api. Only members reach them. */
export const monolithServices: Record<string, Service<MembersOnly>> = {
  'internal/test_users': testUsersService,
  'kiv_app/v3/blood-spot-cards': bloodSpotCardsService,
  'kiv_app/v3/custom-recipes': customRecipesService,
  'kiv_app/v3/ffq-diet-score': dietAssessmentService,
  'kiv_app/v3/food-candidates': foodCandidatesService,
  'kiv_app/v3/food-tags': foodTagsService,
  'kiv_app/v3/foods': foodsService,
  'kiv_app/v3/meals': mealsService,
  'kiv_app/v3/participant-events': participantEventsService,
  'kiv_app/v3/photos': photosService,
  'kiv_app/v3/recipe-tags': recipeTagsService,
  'kiv_app/v3/reference-recipes': referenceRecipesService,
  'kiv_app/v3/scoring': monolithScoringService,
  'kiv_app/v3/test-results-timeline': resultsTimelineService,
  'kiv_app/v3/user-progress': userProgressService,
  'kiv_app/v3/users': usersService,
};

/** Services that have their own tokens for members, by their full path. */
export const separateServices: Record<string, Service<MembersOnly>> = { '/chat': chatService };

/** Services that also respond to people who aren't members, by their full path. */
export const openServices: Record<string, Service<Everyone>> = {
  '/.well-known/assetlinks.json': assetLinks,
  '/gateway/firebaseauth-service': accountService,
  '/unified/firebaseauth-service': accountService,
  '/app-store': appStore,
  '/bug-reports': bugReportsService,
  '/cms': cms,
  '/cms/pictures': pictures,
  '/couriers': couriers,
  '/favicons': favicons,
  '/flags': flagsService,
  '/membership-portal': membershipPortal,
  '/min-versions.json': minVersions,
  '/photo-store': photoStore,
  '/status-page': statusPage,
  '/website': website,
};
