import logYourMeals from 'assets/images/tasks/retest/microbiome/log-your-meals.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { afterInteractions } from '~/platform/deferred-work';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useTestConfig } from '~/shared/test-programme/use-test-config';
import { setOpenMealPickerModal, useJournalViewingDateAsDate } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/microbiome-retest';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const KEY = ParticipantEventKey.RetestLogYourMeals;

/** Asks members to log their meals. The button completes the task, and opens the meal picker of the diary. */
export function RetestLogYourMealsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { activeTestConfig } = useTestConfig(useJournalViewingDateAsDate());
  const createMeal = () => {
    void dispatch(
      submitParticipantEvent({ event_type: KEY, test_config_id: activeTestConfig?.test_config_id }),
    );
    navigation.navigate('HomeTabs', { screen: 'JournalScreen' });
    afterInteractions(() => dispatch(setOpenMealPickerModal(true)));
  };
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={logYourMeals}
      holdingTitle={t('microbiome-retest.log-your-meals.title')}
    >
      {(instructions) => (
        <TaskStory
          {...instructions}
          pages={[
            {
              image: logYourMeals,
              miniTitle: t('microbiome-retest.log-your-meals.mini-title'),
              title: t('microbiome-retest.log-your-meals.title'),
              body: t('microbiome-retest.log-your-meals.body'),
              finish: {
                confirm: { text: t('microbiome-retest.log-your-meals.cta'), onPress: createMeal },
              },
            },
          ]}
        />
      )}
    </GenericTaskScreen>
  );
}
