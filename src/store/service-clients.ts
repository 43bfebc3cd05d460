import { datoApi } from '~/services/cms-assets/client';
import { communityChatApi } from '~/services/community-chat/client';
import { companionTabServiceApi } from '~/services/companion-tab/client';
import { ediblesSearchApi } from '~/services/edibles-search/client';
import { explanationServiceApi } from '~/services/explanation/client';
import { foodCatalogueServiceApi } from '~/services/food-catalogue/client';
import { formsServiceApi } from '~/services/forms/client';
import { firebaseAuthServiceApi } from '~/services/identity-backend/client';
import { insightsServiceApi } from '~/services/insights/client';
import { learningjourneyServiceApi } from '~/services/learning-journey/client';
import { mealRecognitionServiceApi } from '~/services/meal-recognition/client';
import { memberDirectoryApi } from '~/services/member-directory/client';
import { membershipApi } from '~/services/membership/client';
import { baseApi } from '~/services/monolith/client';
import { orderTrackingApi } from '~/services/order-tracking/client';
import { planningApi } from '~/services/planning/client';
import { programsApi } from '~/services/programs/client';
import { recipeControllerApi } from '~/services/recipe-controller/client';
import { recipeImportApi } from '~/services/recipe-import/client';
import { recipeServiceApi } from '~/services/recipe-service/client';
import { reflectionsApi } from '~/services/reflections/client';
import { rewardsServiceApi } from '~/services/rewards/client';
import { scoringApi } from '~/services/scoring/client';
import { socialGatewayServiceApi } from '~/services/social-gateway/client';
import { incidentIOApi } from '~/services/status-page/client';
import { testingCycleServiceApi } from '~/services/testing-cycle/client';
import { userContentTrackerServiceApi } from '~/services/user-content-tracker/client';
import { userDietPreferencesApi } from '~/services/user-diet-preferences/client';
import { userHealthAssessmentApi } from '~/services/user-health-assessment/client';
import { userPhotoServiceApi } from '~/services/user-photo/client';
import { userpreferencesServiceApi } from '~/services/user-preferences/client';
import { userTestResultsApi } from '~/services/user-test-results/client';
import { wearablesServiceApi } from '~/services/wearables/client';

/** Every client of a backend service; the store gives each its cache and its middleware. */
export const serviceClients = [
  baseApi,
  firebaseAuthServiceApi,
  insightsServiceApi,
  userHealthAssessmentApi,
  userTestResultsApi,
  companionTabServiceApi,
  recipeServiceApi,
  membershipApi,
  recipeImportApi,
  scoringApi,
  datoApi,
  communityChatApi,
  socialGatewayServiceApi,
  testingCycleServiceApi,
  orderTrackingApi,
  planningApi,
  ediblesSearchApi,
  userDietPreferencesApi,
  incidentIOApi,
  recipeControllerApi,
  userContentTrackerServiceApi,
  formsServiceApi,
  mealRecognitionServiceApi,
  userPhotoServiceApi,
  programsApi,
  memberDirectoryApi,
  reflectionsApi,
  rewardsServiceApi,
  wearablesServiceApi,
  userpreferencesServiceApi,
  explanationServiceApi,
  foodCatalogueServiceApi,
  learningjourneyServiceApi,
] as const;
