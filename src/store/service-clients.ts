import type { datoApi } from '~/services/cms-assets/client';
import type { communityChatApi } from '~/services/community-chat/client';
import type { companionTabServiceApi } from '~/services/companion-tab/client';
import type { ediblesSearchApi } from '~/services/edibles-search/client';
import type { explanationServiceApi } from '~/services/explanation/client';
import type { foodCatalogueServiceApi } from '~/services/food-catalogue/client';
import type { formsServiceApi } from '~/services/forms/client';
import type { firebaseAuthServiceApi } from '~/services/identity-backend/client';
import type { insightsServiceApi } from '~/services/insights/client';
import type { learningjourneyServiceApi } from '~/services/learning-journey/client';
import type { mealRecognitionServiceApi } from '~/services/meal-recognition/client';
import type { memberDirectoryApi } from '~/services/member-directory/client';
import type { membershipApi } from '~/services/membership/client';
import type { baseApi } from '~/services/monolith/client';
import type { orderTrackingApi } from '~/services/order-tracking/client';
import type { planningApi } from '~/services/planning/client';
import type { programsApi } from '~/services/programs/client';
import type { recipeControllerApi } from '~/services/recipe-controller/client';
import type { recipeImportApi } from '~/services/recipe-import/client';
import type { recipeServiceApi } from '~/services/recipe-service/client';
import type { reflectionsApi } from '~/services/reflections/client';
import type { rewardsServiceApi } from '~/services/rewards/client';
import type { scoringApi } from '~/services/scoring/client';
import type { socialGatewayServiceApi } from '~/services/social-gateway/client';
import type { incidentIOApi } from '~/services/status-page/client';
import type { testingCycleServiceApi } from '~/services/testing-cycle/client';
import type { userContentTrackerServiceApi } from '~/services/user-content-tracker/client';
import type { userDietPreferencesApi } from '~/services/user-diet-preferences/client';
import type { userHealthAssessmentApi } from '~/services/user-health-assessment/client';
import type { userPhotoServiceApi } from '~/services/user-photo/client';
import type { userpreferencesServiceApi } from '~/services/user-preferences/client';
import type { userTestResultsApi } from '~/services/user-test-results/client';
import type { wearablesServiceApi } from '~/services/wearables/client';

/** All clients of backend services. Each one joins the store when the first code that uses it is loaded. */
export type ServiceClient =
  | typeof baseApi
  | typeof firebaseAuthServiceApi
  | typeof insightsServiceApi
  | typeof userHealthAssessmentApi
  | typeof userTestResultsApi
  | typeof companionTabServiceApi
  | typeof recipeServiceApi
  | typeof membershipApi
  | typeof recipeImportApi
  | typeof scoringApi
  | typeof datoApi
  | typeof communityChatApi
  | typeof socialGatewayServiceApi
  | typeof testingCycleServiceApi
  | typeof orderTrackingApi
  | typeof planningApi
  | typeof ediblesSearchApi
  | typeof userDietPreferencesApi
  | typeof incidentIOApi
  | typeof recipeControllerApi
  | typeof userContentTrackerServiceApi
  | typeof formsServiceApi
  | typeof mealRecognitionServiceApi
  | typeof userPhotoServiceApi
  | typeof programsApi
  | typeof memberDirectoryApi
  | typeof reflectionsApi
  | typeof rewardsServiceApi
  | typeof wearablesServiceApi
  | typeof userpreferencesServiceApi
  | typeof explanationServiceApi
  | typeof foodCatalogueServiceApi
  | typeof learningjourneyServiceApi;
