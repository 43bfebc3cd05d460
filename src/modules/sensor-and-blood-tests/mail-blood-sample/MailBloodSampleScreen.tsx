import mailBloodSample1 from 'assets/images/tasks/task/mail-blood-sample/mail_blood_sample_1.png';
import mailBloodSample1Tasso from 'assets/images/tasks/task/mail-blood-sample/mail_blood_sample_1_tasso.png';
import mailBloodSample2 from 'assets/images/tasks/task/mail-blood-sample/mail_blood_sample_2.png';
import mailBloodSample3 from 'assets/images/tasks/task/mail-blood-sample/mail_blood_sample_3.png';
import mailBloodSamplePreview from 'assets/images/tasks/task/mail-blood-sample/mail_blood_sample_preview.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskStory, type InformationPage } from '~/shared/task-screens/TaskStory';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import { useTestConfig } from '~/shared/test-programme/use-test-config';
import {
  selectHasNightingGaleBloodTest,
  selectHasTassoDevice,
  useStudyCountry,
} from '~/store/slices/auth-selectors';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';
import '~/translations/en/blood-tests';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';

const KEY = ParticipantEventKey.TaskReturnBloodSample;

/** Explains how to post the blood sample. The instructions depend on the kit and the country. */
export function MailBloodSampleScreen() {
  const complete = useCompleteTask(KEY);
  const country = useStudyCountry() === 'GB' ? 'gb' : 'us';
  const hasDevice = useAppSelector(selectHasTassoDevice);
  const hasResearchTest = useAppSelector(selectHasNightingGaleBloodTest);
  const isRetest = useTestConfig(useJournalViewingDateAsDate()).activeTestConfig !== undefined;
  const finish = { confirm: { text: t('task-time-measurement.cta-complete'), onPress: complete } };

  const getPages = (): InformationPage[] => {
    if (!hasDevice && !isRetest) return cardPages(country, finish);
    return [hasResearchTest && !isRetest ? twoBoxesPage(country, finish) : boxPage(country, finish)];
  };
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={mailBloodSamplePreview}
      holdingTitle={t('mail-blood-test.holding-title')}
      editOptions={[useResetOption()]}
    >
      {(instructions) => <TaskStory {...instructions} pages={getPages()} />}
    </GenericTaskScreen>
  );
}

type Finish = InformationPage['finish'];

const twoBoxesPage = (country: 'gb' | 'us', finish: Finish): InformationPage => ({
  image: mailBloodSample1Tasso,
  miniTitle: t('mail-blood-test-nightingale.mini-title-1'),
  title: t(`mail-blood-test-nightingale.title-1-${country}`),
  richBody: `mail-blood-test-nightingale.description-1-${country}`,
  finish,
});

const boxPage = (country: 'gb' | 'us', finish: Finish): InformationPage => ({
  image: mailBloodSample1Tasso,
  miniTitle: t('mail-blood-test-tasso.mini-title-1'),
  title: t(`mail-blood-test-tasso.title-1-${country}`),
  richBody: `mail-blood-test-tasso.description-1-${country}`,
  finish,
});

const cardPages = (country: 'gb' | 'us', finish: Finish): InformationPage[] => [
  {
    image: mailBloodSample1,
    miniTitle: t('mail-blood-test.mini-title-1'),
    title: t('mail-blood-test.title-1'),
    richBody: 'mail-blood-test.description-1',
  },
  {
    image: mailBloodSample2,
    miniTitle: t('mail-blood-test.mini-title-2'),
    title: t('mail-blood-test.title-2'),
    richBody: 'mail-blood-test.description-2',
  },
  {
    image: mailBloodSample3,
    miniTitle: t('mail-blood-test.mini-title-3'),
    title: t(`mail-blood-test.title-3-${country}`),
    richBody: 'mail-blood-test.description-3',
    finish,
  },
];
