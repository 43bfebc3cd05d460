import bagGB from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_10_bag_gb.png';
import bagUS from 'assets/images/tasks/task/do-gut-health-test/gut_health_test_10_bag_us.png';
import postBox from 'assets/images/tasks/task/return-stool-sample/return-stool-holding.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { SupportedCountry } from '~/domain/test-programme/study';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/gut-health-test';
import { t } from '~/translations/i18n';

const KEY = ParticipantEventKey.TaskReturnStoolSample;

const inBritain = {
  image: bagGB,
  title: 'return-stool-sample.title-bag-gb',
  richBody: 'return-stool-sample.body-gb',
} as const;
const elsewhere = {
  image: bagUS,
  title: 'return-stool-sample.title-bag-us',
  richBody: 'return-stool-sample.body-us',
} as const;

export function ReturnStoolSampleScreen() {
  const complete = useCompleteTask(KEY);
  const page = useStudyCountry() === SupportedCountry.GB ? inBritain : elsewhere;
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={postBox}
      holdingTitle={t('return-stool-sample.holding-page-title-preview')}
      editOptions={[useResetOption()]}
    >
      {(instructions) => (
        <TaskStory
          {...instructions}
          pages={[
            {
              ...page,
              miniTitle: t('return-stool-sample.mini-title'),
              title: t(page.title),
              finish: { confirm: { text: t('return-stool-sample.cta-complete'), onPress: complete } },
            },
          ]}
        />
      )}
    </GenericTaskScreen>
  );
}
