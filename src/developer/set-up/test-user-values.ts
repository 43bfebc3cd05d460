import { isStudyUser, type StudyType, type SupportedCountry } from '~/domain/test-programme/study';
import type { NewTestUser } from '~/services/monolith/test-users';

export interface TestUserValues {
  /** Day of the study, from 0 to 100. 0 means that there is no start date yet. */
  day: number;
  /** If empty, a password is generated. */
  password: string;
  country: SupportedCountry;
  studyType: StudyType;
}

const LAST_DAY = 100;

/** Returns the whole number at the start of the text, limited to 0 to 100. Returns 0 if there is none. */
export const readStudyDay = (text: string): number =>
  Math.min(Math.max(Number.parseInt(text, 10) || 0, 0), LAST_DAY);

export const buildCreateUserRequest = ({
  day,
  password,
  country,
  studyType,
}: TestUserValues): NewTestUser => ({
  country,
  is_study: isStudyUser(studyType),
  ...(day > 0 && { study_day: day }),
  ...(password && { password }),
});
