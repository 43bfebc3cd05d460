import { createServiceClient } from '~/services/base/create-service-client';

export const recipeControllerApi = createServiceClient({
  reducerPath: 'recipeControllerApi',
  path: '/recipe-service/public/recipes',
});
