import { isStudyUser, type StudyType, type SupportedCountry } from '~/domain/test-programme/study';
import type { NewTestUser } from '~/services/monolith/test-users';

export interface TestUserValues {
  /** Of the study, from 0 to 100. */
  day: number;
  /** May be empty. */
  password: string;
  country: SupportedCountry;
  studyType: StudyType;
}

const LAST_DAY = 100;

/** The whole number that the text begins with, as far as it is a day; 0 where there is none. */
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
