import { DSButton, DSColumn, DSGrid, DSScreen, DSText, DSTopNavigation, FadeIn } from 'design-system';
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';

import { showAlert } from '~/platform/dialogs';
import { useFastForwardUserProgramUntilMutation } from '~/services/programs/endpoints';
import { resetTo } from '~/shared/deep-links/open-screens';
import {
  selectProgramLevels,
  selectProgramNumberOfLevels,
  selectProgramStatus,
  selectProgramTitle,
} from '~/store/slices/program';
import { useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { selectActiveUserProgramId } from './active-program';

/** Moves the member to any task of their programme. */
export function DevActiveProgramUtilsScreen() {
  const navigation = useAppNavigation();
  const userProgramId = useAppSelector(selectActiveUserProgramId);
  const isLoaded = useAppSelector(selectProgramNumberOfLevels) !== undefined;
  return (
    <DSScreen stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}>
      {userProgramId !== undefined && isLoaded ? (
        <FastForward userProgramId={userProgramId} />
      ) : (
        <DSText typography="p1Regular">No active program</DSText>
      )}
    </DSScreen>
  );
}

function FastForward({ userProgramId }: { userProgramId: string }) {
  const status = useAppSelector(selectProgramStatus);
  const title = useAppSelector(selectProgramTitle);
  const levels = useAppSelector(selectProgramLevels) ?? [];
  const [levelIndex, setLevelIndex] = useState<number>();
  const [taskIndex, setTaskIndex] = useState<number>();
  const [fastForward] = useFastForwardUserProgramUntilMutation();
  const selectedLevel = levelIndex === undefined ? undefined : levels[levelIndex];
  const selectedTask = taskIndex === undefined ? undefined : selectedLevel?.tasks[taskIndex];

  const selectLevel = (index: number) => {
    setLevelIndex(index === levelIndex ? undefined : index);
    setTaskIndex(undefined);
  };
  const openHome = () => resetTo([{ name: 'HomeTabs', params: { screen: 'HomeScreen' } }]);
  const goThere = async () => {
    if (levelIndex === undefined || taskIndex === undefined) return;
    const [level, task] = [levelIndex + 1, taskIndex + 1];
    const { error } = await fastForward({ id: userProgramId, level, task });
    if (error) return showAlert({ title: 'Error', message: 'Failed to fast-forward.' });
    showAlert({
      title: `Success! Fast forwarded to: Level ${level}, Task ${task}`,
      buttons: [{ text: 'OK', onPress: openHome }],
      isCancelable: false,
    });
  };
  return (
    <DSColumn style={styles.body}>
      <DSText typography="p1Regular" accessibilityRole="header">
        Fast forward to level & task
      </DSText>
      <DSText typography="p2Light" isMarkdownEnabled>
        {`Active program ${title ?? ''}: ${status}`}
      </DSText>
      <DSText typography="p2Regular">Fast forwarding to:</DSText>
      <DSText typography="p2Light">
        {selectedLevel ? `Level ${levelIndex! + 1} - ${selectedLevel.title}` : 'No level selected'}
      </DSText>
      <DSText typography="p2Light">
        {selectedTask ? `Task ${taskIndex! + 1} - ${selectedTask.title}` : 'No task selected'}
      </DSText>
      <DSButton variant="primary" size="m" text="Fast forward" isDisabled={!selectedTask} onPress={goThere} />
      <DSText typography="p2Regular">Select level and task to fast forward to</DSText>
      {levels.map(({ levelId, title: levelTitle, tasks }, index) => (
        <Fragment key={levelId}>
          <DSButton
            variant={index === levelIndex ? 'secondary' : 'tertiary'}
            size="m"
            text={`Level ${index + 1} - ${withoutParagraph(levelTitle)}`}
            onPress={() => selectLevel(index)}
          />
          {index === levelIndex
            ? tasks.map((task, place) => (
                <FadeIn key={task.taskId} mountOrder={place + 1} style={styles.task}>
                  <DSButton
                    variant={place === taskIndex ? 'secondary' : 'tertiary'}
                    size="m"
                    text={`Task ${place + 1} - ${withoutParagraph(task.title)}`}
                    onPress={() => setTaskIndex(place === taskIndex ? undefined : place)}
                  />
                </FadeIn>
              ))
            : null}
        </Fragment>
      ))}
    </DSColumn>
  );
}

const withoutParagraph = (title = '') => title.replace('<p>', '').replace('</p>', '');

const styles = StyleSheet.create({ body: { gap: DSGrid[16] }, task: { paddingLeft: DSGrid[24] } });
