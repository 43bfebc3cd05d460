import askImage from 'assets/images/tasks/task/log-gut-transit-time/log-gut-transit-time-1.png';
import { DSButton, DSGrid, DSRow } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import '~/translations/en/log-gut-transit-time';
import { t } from '~/translations/i18n';
import { formatRecipeTime } from '~/utils/format-dates';
import { useAppNavigation } from '~/utils/navigation';

import { useGutTransitMinutes } from './use-gut-transit-minutes';

const KEY = ParticipantEventKey.LogGutTransitTime;

/** Asks whether the member has seen blue stool, and when. Afterwards, shows their gut transit time. */
export function LogGutTransitTimeScreen() {
  const navigation = useAppNavigation();
  const minutes = useGutTransitMinutes();
  const isBeforeCookies = minutes !== undefined && minutes < 0;
  const openTimePicker = () =>
    navigation.navigate('TaskMeasurementTimePicker', {
      participantEventKey: KEY,
      miniTitle: t('log-gut-transit-time.your-gut-transit-time'),
      heading: t('log-gut-transit-time.first-see-blue'),
      description: '',
      ctaLabel: t('log-gut-transit-time.cta-complete'),
      mode: 'datetime',
    });
  const answers = (
    <DSRow style={styles.answers}>
      <View style={styles.answer}>
        <DSButton
          variant="quaternary"
          size="xl"
          text={t('log-gut-transit-time.no-i-havent')}
          onPress={() => navigation.push('LogGutTransitTimeKeepLooking')}
        />
      </View>
      <View style={styles.answer}>
        <DSButton
          variant="primary"
          size="xl"
          text={t('log-gut-transit-time.yes-i-have')}
          onPress={openTimePicker}
        />
      </View>
    </DSRow>
  );
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={askImage}
      holdingTitle={t('log-gut-transit-time.step-1')}
      completedTitle={
        minutes === undefined || isBeforeCookies
          ? undefined
          : t('log-gut-transit-time.completed-title', { time: formatRecipeTime(minutes) })
      }
      completedBody={isBeforeCookies ? t('log-gut-transit-time.before-cookies') : undefined}
      editOptions={[
        useResetOption(),
        { label: t('log-gut-transit-time.edit-task-option-2-update'), onPress: openTimePicker },
      ]}
    >
      {({ mode, tagLineLabel }) => (
        <TaskStory
          mode={mode}
          tagLineLabel={tagLineLabel}
          pages={[
            {
              image: askImage,
              miniTitle: t('log-gut-transit-time.step-1'),
              title: t('log-gut-transit-time.title-1'),
              body: t('log-gut-transit-time.body-1'),
              foot: mode === TaskScreenMode.Incomplete && answers,
            },
          ]}
        />
      )}
    </GenericTaskScreen>
  );
}

const styles = StyleSheet.create({ answer: { flex: 1 }, answers: { gap: DSGrid[12] } });
