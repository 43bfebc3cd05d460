import type { MemberProfile } from '~/domain/test-programme/member';
import { settings } from '~/platform/settings';

type Fields = Readonly<Record<string, string | number | null | undefined>>;

/** Returns the fields as a query string. Spaces become "%20", because the forms show a "+" as it is. */
const writeFields = (fields: Fields) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`)
    .join('&');

/** Returns the hidden fields of a form, which tell who has answered it. */
function describeMember(member: MemberProfile | undefined): Fields {
  const study = member?.studies[0];
  return {
    f_name: member?.first_name,
    n: member?.username || 'unknown',
    user_type: member?.user_type,
    study: study?.study,
    cohort: study?.cohort,
    tags: member?.tags?.join(',') || undefined,
  };
}

export const typeformURL = (formId: string, member: MemberProfile | undefined, extra?: Fields): string =>
  `${settings.typeformHost}/to/${formId}?${writeFields({ ...describeMember(member), ...extra })}`;

export const typeformURLFreemium = (formId: string, username: string | undefined, extra?: Fields): string =>
  `${settings.typeformHost}/to/${formId}?${writeFields({ username, ...extra })}`;

export const surveyMonkeyURL = (
  surveyId: string,
  member: MemberProfile | undefined,
  extra?: Fields,
): string =>
  `${settings.surveyMonkeyHost}/r/${surveyId}?${writeFields({
    ...describeMember(member),
    user_id: member?.username,
    ...extra,
  })}`;
