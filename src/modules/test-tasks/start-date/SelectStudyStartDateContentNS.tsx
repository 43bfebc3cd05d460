import picture1 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_1_ns.png';
import picture3 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_3.png';
import picture4 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_4.png';
import { DSButton, DSGrid, DSLinkButton, DSStoryCarousel } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';

import { useStartDateStory, type StartDateStoryProps } from './use-start-date-story';

/** For members without a blood-sugar sensor, whose test has two phases. */
export function SelectStudyStartDateContentNS(props: StartDateStoryProps) {
  const { carousel, close, sayNotReady, getPage, nextButton } = useStartDateStory(props);
  const choices = (
    <View style={styles.choices}>
      <DSLinkButton
        size="l"
        text={t('select-study-start-date.clear-testing.button-not-ready')}
        onPress={sayNotReady}
      />
      <DSButton
        variant="primary"
        size="xl"
        text={t('select-study-start-date.clear-testing.button-ready')}
        onPress={props.showDatePicker}
      />
    </View>
  );
  const title = t('select-study-start-date.clear-testing-b-flow.title-1-ns');
  const isUndecided = props.mode === TaskScreenMode.Incomplete;
  return (
    <DSStoryCarousel
      ref={carousel}
      onPressClose={close}
      pages={[
        getPage({ number: 1, image: picture1, title, bottomView: nextButton }),
        getPage({ number: 3, image: picture3 }),
        {
          ...getPage({ number: 4, image: picture4, bottomView: isUndecided ? choices : undefined }),
          showArrows: false,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ choices: { gap: DSGrid[8] } });
