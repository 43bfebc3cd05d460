import type { MemberProfile } from '~/domain/test-programme/member';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { settings } from '~/platform/settings';
import { surveyMonkeyURL, typeformURL } from '~/shared/browser/form-urls';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';

interface SurveyForm {
  provider: 'SurveyMonkey' | 'Typeform';
  id: string;
}

const sameForAll = (form: SurveyForm) => ({ GB: form, US: form });
const dietForm = sameForAll({ provider: 'Typeform', id: settings.dietFormId });

/** The forms of the surveys in the test programme, by task and country. */
export const SurveyIds: Readonly<Record<string, Readonly<Record<string, SurveyForm>>>> = {
  [ParticipantEventKey.TaskCompleteHealthAssessment]: {
    GB: { provider: 'SurveyMonkey', id: settings.healthAssessmentFormGB },
    US: { provider: 'SurveyMonkey', id: settings.healthAssessmentFormUS },
  },
  [ParticipantEventKey.SurveyCompleteAdvancedHealthAssessment]: {
    GB: { provider: 'Typeform', id: settings.advancedAssessmentFormGB },
    US: { provider: 'Typeform', id: settings.advancedAssessmentFormUS },
  },
  [ParticipantEventKey.TaskDescribeYourDiet]: dietForm,
  [ParticipantEventKey.RetestDescribeCurrentDietSurvey]: dietForm,
  [ParticipantEventKey.RetestHealthAssessmentSurvey]: sameForAll({
    provider: 'SurveyMonkey',
    id: settings.retestHealthFormId,
  }),
};

type Fields = Parameters<typeof typeformURL>[2];

/**
 * Returns the URL of a survey. If there is no form for the member, throws an error whose message can be
 * shown.
 */
export function getSurveyAddress(key: string, member: MemberProfile | undefined, fields?: Fields): string {
  const forms = SurveyIds[key];
  const country = member?.studies[0]?.country?.toUpperCase();
  if (!country && forms?.GB !== forms?.US) throw new Error(t('surveys.no-country'));
  const form = forms?.[country ?? 'US'];
  if (!form) throw new Error(t('surveys.no-form'));
  const writeAddress = form.provider === 'SurveyMonkey' ? surveyMonkeyURL : typeformURL;
  return writeAddress(form.id, member, fields);
}
