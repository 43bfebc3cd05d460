import { createServiceClient } from '~/services/base/create-service-client';

export const ProgramsServiceApiTagTypes = {
  programs: 'programs-service.programs',
  userPrograms: 'programs-service.user-programs',
} as const;

export const programsApi = createServiceClient({
  reducerPath: 'programsApi',
  path: '/program-service/',
  tagTypes: Object.values(ProgramsServiceApiTagTypes),
});
